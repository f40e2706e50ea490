namespace Game.Net;

/// <summary>What counts until the server has said something else.</summary>
public sealed class SysLogicConfigRoot : NSConfigObject
{
    /// <summary>Seconds between two uploads of what was saved.</summary>
    public float packUpdateInterval { get; private set; }

    public List<int> maintainServerErrorCode { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        packUpdateInterval = parameters.floatValue("packUpdateInterval");
        maintainServerErrorCode = parameters.intListValue("maintainServerErrorCode");
    }
}
