namespace Game.Meta;

public enum RecordStatus
{
    /// <summary>There is nothing to go on with.</summary>
    Prepare,

    /// <summary>A run is on, or was when the program ended.</summary>
    Battle,
}
