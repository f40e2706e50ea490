namespace Game.Meta;

/// <summary>The experience that each level takes, from a certain level on.</summary>
public sealed class WeaponExpConfig : NSConfigObject
{
    public int level { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        level = parameters.intValue("level");
        count = parameters.intValue("count");
    }
}
