namespace Game.Events;

/// <summary>A task of the newcomers' pass.</summary>
public sealed class NTTaskData : ChainedTask
{
    protected override bool HasResetTimer => false;

    public override void ClaimThrough(EducationData hub) => hub.claimNTTask(this);
}
