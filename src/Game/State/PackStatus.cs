namespace Game.State;

/// <summary>The state of the upload.</summary>
public enum PackStatus
{
    /// <summary>Nothing to upload.</summary>
    None,

    /// <summary>Changes wait for the next upload.</summary>
    Start,

    /// <summary>The upload is running.</summary>
    Stay,

    /// <summary>The answer has arrived.</summary>
    Stop,
}
