namespace Game.Battle;

/// <summary>The foe's shield in one stage, whose number is the id.</summary>
public sealed partial class FoeShieldConfig : NSConfigObject
{
    [Read] public double count { get; private set; }

    [Read] public float duration { get; private set; }

    /// <summary>One of <see cref="FoeShieldType"/>.</summary>
    public int type { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        type = count > 0
            ? FoeShieldType.Values.GetValueOrDefault(parameters.stringValue("type", "health"), FoeShieldType.Health)
            : FoeShieldType.None;
}
