using System.Text;

namespace Game.Core;

partial class DeviceUtils
{
    public const string IPhone10Name3 = "iPhone10,3";

    public const string IPhone10Name6 = "iPhone10,6";

    public const string IPhone11Name2 = "iPhone11,2";

    public const string IPhone11Name4 = "iPhone11,4";

    public const string IPhone11Name6 = "iPhone11,6";

    public const string IPhone11Name8 = "iPhone11,8";

    /// <summary>Models with a notch at the top of the screen.</summary>
    public static readonly HashSet<string> IPhoneDeviceTypeList =
        [IPhone10Name3, IPhone10Name6, IPhone11Name8, IPhone11Name2, IPhone11Name4, IPhone11Name6];

    /// <summary>Whether a notch covers the top of the screen.</summary>
    public static bool CheckIsTopBang()
    {
        Log.Info($"device model: {Device.Model}");
        return IPhoneDeviceTypeList.Contains(Device.Model);
    }

    public static string GetMd5Hash(string text) => GetMd5Hash(Encoding.UTF8.GetBytes(text));

    public static string GetMd5Hash(byte[]? bytes) => bytes is { Length: > 0 } ? StringConvert.MD5(bytes) : "";

    /// <summary>The value for "no identifier".</summary>
    public const string DefaultMacString = "00000000000000000000000000000000";

    public const string IPhone12Name1 = "iPhone12,1";
    public const string IPhone12Name3 = "iPhone12,3";
    public const string IPhone12Name5 = "iPhone12,5";
}
