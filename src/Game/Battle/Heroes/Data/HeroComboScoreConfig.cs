namespace Game.Battle;

public sealed class HeroComboScoreConfig : NSConfigObject
{
    public int baseValue { get; private set; }

    public int extraValue { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        baseValue = parameters.intValue("base");
        extraValue = parameters.intValue("extra");
        count = parameters.intValue("count");
    }
}
