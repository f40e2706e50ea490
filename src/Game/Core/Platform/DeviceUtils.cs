namespace Game.Core;

/// <summary>
/// The identity of this device for the server. Guests sign in with the device's id alone, so it never appears in the log
/// as a whole.
/// </summary>
public static partial class DeviceUtils
{
    public const string DeviceUuidString = "DeviceUuidString";

    public static string deviceId { get; private set; } = "";
    public static string imei { get; private set; } = "";

    // Only phones have these.
    public static string idfa { get; private set; } = "";
    public static string idfv { get; private set; } = "";
    public static string androidId { get; private set; } = "";

    /// <summary>Called once at the start, before the first call to the server.</summary>
    public static void InitInfo()
    {
        deviceId = GenerateGlobalUniqueIdentifier();
        imei = Device.Id;
        androidId = GetAndroidId();
        Log.Info($"imei:{Shown(imei)} idfa:{Shown(idfa)} idfv:{Shown(idfv)} androidId:{Shown(androidId)}");
        Log.Info($"this.deviceId:{Shown(deviceId)}");
    }

    public static string GenerateGlobalUniqueIdentifier()
    {
        var id = GetDeviceUniqueIdentifier();
        KeyValueStore.Player.Set(DeviceUuidString, id);
        KeyValueStore.Player.Flush();
        Log.Info($"get did: {Shown(id)}");
        return id;
    }

    /// <summary>
    /// The stored id, or a new one. It is random and not taken from the hardware, so two profiles on one machine are
    /// two devices.
    /// </summary>
    public static string GetDeviceUniqueIdentifier()
    {
        if (KeyValueStore.Player.Get(DeviceUuidString) is { } known)
            return known;

        Log.Info("create new did");
        return Guid.NewGuid().ToString();
    }

    public static string GetAndroidId() => "";

    private static string Shown(string id) => id.Length > 4 ? id[..4] + "…" : id;
}
