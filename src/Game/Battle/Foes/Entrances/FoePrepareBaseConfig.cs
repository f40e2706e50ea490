namespace Game.Battle;

/// <summary>A unit that the entrance may be counted from.</summary>
public sealed class FoePrepareBaseConfig : NSConfigObject
{
    /// <summary>One of <see cref="FoePrepareBaseType"/>.</summary>
    public string? target { get; private set; }

    public int property { get; private set; }

    /// <summary>Which point of the entrance is taken then.</summary>
    public int point { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        target = parameters.stringValue("target", null);
        property = parameters.intValue("property");
        point = parameters.intValue("point");
    }
}
