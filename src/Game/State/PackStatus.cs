namespace Game.State;

/// <summary>Where the upload of the saved game is.</summary>
public enum PackStatus
{
    /// <summary>Nothing waits.</summary>
    None,

    /// <summary>Changes wait for their time.</summary>
    Start,

    /// <summary>They are on their way.</summary>
    Stay,

    /// <summary>The answer is here.</summary>
    Stop,
}
