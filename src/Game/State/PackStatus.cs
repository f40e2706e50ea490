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

    /// <summary>Not used: an answer leads back to one of the first two.</summary>
    Stop,
}
