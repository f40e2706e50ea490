using System.Reflection;
using System.Runtime.InteropServices;
using Engine.Assets;

namespace Engine;

/// <summary>Services that only the window system has. The window sets them; without one, <see cref="Device"/> uses a simple replacement.</summary>
public interface IDeviceServices
{
    string Clipboard { get; set; }

    bool KeepsScreenOn { set; }

    bool IsOnline => System.Net.NetworkInformation.NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Whether the game has the focus. This and the two methods below may be used on any thread.</summary>
    bool IsInFront => true;

    void ComeToFront() { }

    /// <summary>Shows a notification of the desktop.</summary>
    void Notify(string title, string text) => Log.Info($"would notify: {title}: {text}");

    void OpenAddress(string address);
}

/// <summary>Facts about the machine, and small services that every machine has.</summary>
public static class Device
{
    private const int NeverSleep = -1;
    private const int SleepAsSet = -2;

    private static IDeviceServices services = new WithoutWindow();
    private static int screenSleep = SleepAsSet;

    public static IDeviceServices Services
    {
        get => services;
        set
        {
            services = value;
            services.KeepsScreenOn = screenSleep == NeverSleep;
        }
    }

    public static string AppVersion { get; } =
        (Assembly.GetEntryAssembly() ?? typeof(Device).Assembly).GetName().Version?.ToString(3) ?? "1.0.0";

    public static string OperatingSystem => RuntimeInformation.OSDescription;

    public static string Model => $"{RuntimeInformation.OSArchitecture} {Environment.ProcessorCount} cores";

    /// <summary>Made at the first question and kept in the player's folder: two folders are two devices.</summary>
    public static string Id
    {
        get
        {
            const string key = "device.id";
            var store = KeyValueStore.Player;
            if (store.Get(key) is { Length: > 0 } known)
                return known;

            var made = Guid.NewGuid().ToString("N");
            store.Set(key, made);
            store.Flush();
            return made;
        }
    }

    /// <summary>Three letters, "CHN" for example; empty when the machine doesn't say.</summary>
    public static string Country { get; } = Countries.FromLanguageSetting(
        Environment.GetEnvironmentVariable("LC_ALL") is { Length: > 0 } all ? all : Environment.GetEnvironmentVariable("LANG") ?? "");

    public static TimeSpan UtcOffset => Time.Clock.LocalTimeZone.GetUtcOffset(Time.Clock.GetUtcNow());

    /// <summary>Whether the machine has a network of any kind.</summary>
    public static bool IsOnline => Services.IsOnline;

    public static string Clipboard
    {
        get => Services.Clipboard;
        set => Services.Clipboard = value;
    }

    /// <summary>-1 keeps the screen on, -2 leaves it to the machine's own setting.</summary>
    public static int ScreenSleep
    {
        get => screenSleep;
        set
        {
            screenSleep = value;
            Services.KeepsScreenOn = value == NeverSleep;
        }
    }

    /// <summary>Shows a web page in the player's browser. Other kinds of address are refused: they could start any program.</summary>
    public static void OpenPage(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps))
            Services.OpenAddress(uri.AbsoluteUri);
        else
            Log.Warning($"'{address}' is no web page");
    }

    /// <summary>Opens a draft in the player's mail program.</summary>
    public static void WriteMail(string to, string subject, string text) =>
        Services.OpenAddress(
            $"mailto:{Uri.EscapeDataString(to)}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(text)}");

    /// <summary>A pulse in the player's hand. Desktops have none.</summary>
    public static void Vibrate() { }

    internal static void Reset()
    {
        services = new WithoutWindow();
        screenSleep = SleepAsSet;
    }

    private sealed class WithoutWindow : IDeviceServices
    {
        public string Clipboard { get; set; } = "";

        public bool KeepsScreenOn { set { } }

        public void OpenAddress(string address) => Log.Info($"would open {address}");
    }
}
