namespace Game.Battle;

/// <summary>Points for strikes that follow each other closely.</summary>
public sealed class HeroComboConfig : NSConfigObject
{
    public HeroComboScoreConfig score { get; private set; } = new();

    /// <summary>The longest time between two strikes of a combo, in whole seconds.</summary>
    public float time { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        score = parameters.objectValue<HeroComboScoreConfig>("score");
        time = parameters.intValue("time");
    }
}
