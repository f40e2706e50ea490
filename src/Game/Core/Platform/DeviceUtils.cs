using System.Text;

namespace Game.Core;

/// <summary>
/// The identity of this device for the server. Guests sign in with the device's id alone, so it never appears in the log
/// as a whole.
/// </summary>
public static class DeviceUtils
{
    /// <summary>The value for "no identifier".</summary>
    public const string DefaultMacString = "00000000000000000000000000000000";

    public const string DeviceUuidString = "DeviceUuidString";

    public const string IPhone10Name3 = "iPhone10,3";
    public const string IPhone10Name6 = "iPhone10,6";
    public const string IPhone11Name2 = "iPhone11,2";
    public const string IPhone11Name4 = "iPhone11,4";
    public const string IPhone11Name6 = "iPhone11,6";
    public const string IPhone11Name8 = "iPhone11,8";
    public const string IPhone12Name1 = "iPhone12,1";
    public const string IPhone12Name3 = "iPhone12,3";
    public const string IPhone12Name5 = "iPhone12,5";

    /// <summary>Models with a notch at the top of the screen.</summary>
    public static readonly HashSet<string> IPhoneDeviceTypeList =
        [IPhone10Name3, IPhone10Name6, IPhone11Name8, IPhone11Name2, IPhone11Name4, IPhone11Name6];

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

    /// <summary>Whether a notch covers the top of the screen.</summary>
    public static bool CheckIsTopBang()
    {
        Log.Info($"device model: {Device.Model}");
        return IPhoneDeviceTypeList.Contains(Device.Model);
    }

    public static string GetMd5Hash(string text) => GetMd5Hash(Encoding.UTF8.GetBytes(text));

    public static string GetMd5Hash(byte[]? bytes) => bytes is { Length: > 0 } ? StringConvert.MD5(bytes) : "";

    private static string Shown(string id) => id.Length > 4 ? id[..4] + "…" : id;
}
