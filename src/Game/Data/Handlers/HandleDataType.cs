namespace Game.Data;

/// <summary>Where a module's player data lives.</summary>
public enum HandleDataType
{
    /// <summary>On this device.</summary>
    Clr,

    /// <summary>Comes from the server with every start.</summary>
    Svr,

    /// <summary>On the server; what changed goes there with the upload pack.</summary>
    PackToSvr,
}
