namespace Game.Battle;

/// <summary>Points for strikes that follow each other.</summary>
public sealed class HeroComboConfig : NSConfigObject
{
    public HeroComboScoreConfig score { get; private set; } = new();

    /// <summary>Whole seconds between two strikes.</summary>
    public float time { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        score = parameters.objectValue<HeroComboScoreConfig>("score");
        time = parameters.intValue("time");
    }
}
