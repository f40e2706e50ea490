namespace Game.Battle;

/// <summary>After how many hits the foe reacts, and how often it does so at most.</summary>
public sealed class FoeEscapeHurtConfig : NSConfigObject
{
    public int count { get; private set; }

    public int max { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        count = parameters.intValue("count");
        max = parameters.intValue("max");
    }
}
