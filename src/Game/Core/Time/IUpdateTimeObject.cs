namespace Game.Core;

/// <summary>Something that changes with the time of day. It is asked once a second.</summary>
public interface IUpdateTimeObject
{
    /// <param name="ntpTime">Server time.</param>
    /// <returns>True when something changed that has to be saved.</returns>
    bool updateByNtpTime(int ntpTime);
}
