/*
 * Derives review and guest login switches by comparing configured versions with the running one.
 */
namespace Game.Net;

partial class SysConfig
{
    public bool inReview => IsThis(reviewVersion);

    public bool needGuestLogin => guestLogin || isGuestLoginVersion;

    public bool isGuestLoginVersion => IsThis(guestLoginVersion);

    /// <summary>
    /// Exact text counts: "1.2" doesn't match "1.2.0".
    /// </summary>
    private static bool IsThis(string? version) => !string.IsNullOrEmpty(version) && version == Device.AppVersion;

    [Read] public bool useOldNTPRule { get; private set; }
}
