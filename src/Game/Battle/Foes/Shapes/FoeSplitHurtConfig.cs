namespace Game.Battle;

public sealed class FoeSplitHurtConfig : NSConfigObject
{
    public float time { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        time = parameters.floatValue("time");
        count = parameters.intValue("count");
    }
}
