namespace Game.Meta;

/// <summary>From this level on, a level needs so much experience.</summary>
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
