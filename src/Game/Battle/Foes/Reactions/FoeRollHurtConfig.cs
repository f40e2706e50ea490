namespace Game.Battle;

/// <summary>After so many hits the foe rolls away.</summary>
public sealed class FoeRollHurtConfig : NSConfigObject
{
    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        count = parameters.intValue("count");
    }
}
