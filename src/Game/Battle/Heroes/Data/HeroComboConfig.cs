namespace Game.Battle;

/// <summary>Points for strikes that follow each other closely.</summary>
public sealed partial class HeroComboConfig : NSConfigObject
{
    [Read] public HeroComboScoreConfig score { get; private set; } = new();

    /// <summary>The longest time between two strikes of a combo, in whole seconds.</summary>
    public float time { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => time = parameters.intValue("time");
}
