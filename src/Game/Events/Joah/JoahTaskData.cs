namespace Game.Events;

/// <summary>A task of the monthly pass.</summary>
public sealed class JoahTaskData : ChainedTask
{
    protected override bool HasResetTimer => false;

    public override void ClaimThrough(EducationData hub) => hub.claimJoahTask(this);
}
