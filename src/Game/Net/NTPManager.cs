using Engine;
using Game.Core;

namespace Game.Net;

/// <summary>The server's time, by which all game data changes.</summary>
// TODO: server time. So far it is the program's own clock, without the difference to the server's.
public sealed class NTPManager : Singleton<NTPManager>
{
    /// <summary>The server has told the time.</summary>
    public bool isEffective => true;

    /// <summary>Whole Unix seconds.</summary>
    public int time => (int)doubleTime;

    /// <summary>Unix seconds with their fraction.</summary>
    public double doubleTime => (Time.Clock.GetUtcNow() - DateTimeOffset.UnixEpoch).TotalSeconds;
}
