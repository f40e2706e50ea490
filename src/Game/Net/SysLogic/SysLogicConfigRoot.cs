namespace Game.Net;

/// <summary>The values that are used until the server has sent its own.</summary>
public sealed partial class SysLogicConfigRoot : NSConfigObject
{
    /// <summary>Seconds between two uploads of the saved game.</summary>
    [Read] public float packUpdateInterval { get; private set; }

    [Read] public List<int> maintainServerErrorCode { get; private set; } = [];
}
