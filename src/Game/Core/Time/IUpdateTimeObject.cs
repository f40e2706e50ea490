namespace Game.Core;

/// <summary>An object that depends on the time of day. It is updated once a second.</summary>
public interface IUpdateTimeObject
{
    /// <param name="ntpTime">Server time.</param>
    /// <returns>Whether something has changed that must be saved.</returns>
    bool updateByNtpTime(int ntpTime);
}
