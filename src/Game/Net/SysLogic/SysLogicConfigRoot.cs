namespace Game.Net;

/// <summary>The values that are used until the server has sent its own.</summary>
public sealed class SysLogicConfigRoot : NSConfigObject
{
    /// <summary>Seconds between two uploads of the saved game.</summary>
    public float packUpdateInterval { get; private set; }

    public List<int> maintainServerErrorCode { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        packUpdateInterval = parameters.floatValue("packUpdateInterval");
        maintainServerErrorCode = parameters.intListValue("maintainServerErrorCode");
    }
}
