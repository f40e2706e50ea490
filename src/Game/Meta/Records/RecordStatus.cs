namespace Game.Meta;

public enum RecordStatus
{
    /// <summary>There is no run to continue.</summary>
    Prepare,

    /// <summary>A run is in progress, or was when the game was closed.</summary>
    Battle,

    /// <summary>A run is paid for, but its battle has not begun: the trial is still being introduced.</summary>
    Entered,
}
