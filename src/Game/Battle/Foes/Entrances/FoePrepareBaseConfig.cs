namespace Game.Battle;

/// <summary>A unit from which the place of an entrance may be counted.</summary>
public sealed class FoePrepareBaseConfig : NSConfigObject
{
    /// <summary>One of <see cref="FoePrepareBaseType"/>.</summary>
    public string? target { get; private set; }

    public int property { get; private set; }

    /// <summary>Index of the entrance's <see cref="FoePrepareConfig.point"/> that goes with this unit.</summary>
    public int point { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        target = parameters.stringValue("target", null);
        property = parameters.intValue("property");
        point = parameters.intValue("point");
    }
}
