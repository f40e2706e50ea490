/*
 * Checks what Device passes on to the system, how it tells players apart and how a country is read
 * from a language setting. The test class is itself the IDeviceServices: once assigned to
 * Device.Services, it records opened addresses and the last screen setting in its fields.
 */
using Engine.Assets;

namespace Engine.Tests;

public sealed class DeviceTests : EngineTest, IDeviceServices
{
    private readonly List<string> opened = [];
    /// <summary>
    /// Null until Device sets it, and Assert.True fails on null too.
    /// </summary>
    private bool? staysOn;

    public string Clipboard { get; set; } = "";

    public bool KeepsScreenOn { set => staysOn = value; }

    void IDeviceServices.OpenAddress(string address) => opened.Add(address);

    [Fact]
    public void Only_web_pages_and_mail_leave_the_program()
    {
        Device.Services = this;
        Device.OpenPage("https://example.org/a b?c=1");
        Device.OpenPage("file:///etc/passwd");
        Device.OpenPage("notepad.exe");
        Device.WriteMail("help@example.org", "A & B", "x");

        // Escaping keeps the & of the subject from starting a new mail field.
        Assert.Equal(["https://example.org/a%20b?c=1", "mailto:help%40example.org?subject=A%20%26%20B&body=x"], opened);
    }

    [Fact]
    public void The_screen_stays_on_for_a_window_that_opens_later()
    {
        // Set before there are any services, so Device has to remember it and hand it over when
        // they arrive.
        Device.ScreenSleep = -1;
        Device.Services = this;
        Assert.True(staysOn);
        Device.ScreenSleep = -2;
        Assert.False(staysOn);
    }

    [Fact]
    public void Each_player_s_folder_is_a_device()
    {
        var folder = Directory.CreateTempSubdirectory("device").FullName;
        try
        {
            var ids = new List<string>();
            // Player a comes back after b, so equal first and last ids show that the id belongs to
            // the folder.
            foreach (var player in new[] { "a", "b", "a" })
            {
                GameLoop.Reset();
                Folders.Use($"{folder}/{player}", null);
                ids.Add(Device.Id);
            }

            Assert.Equal(ids[0], ids[2]);
            Assert.NotEqual(ids[0], ids[1]);
        }
        finally
        {
            GameLoop.Reset();
            // Folders must let go of the temporary folder before it is deleted, also after a
            // failed assertion.
            Folders.Use(null, null);
            Directory.Delete(folder, recursive: true);
        }
    }

    [Theory]
    [InlineData("zh_CN.UTF-8", "CHN")]
    [InlineData("de_DE@euro", "DEU")]
    [InlineData("C.UTF-8", "")]
    [InlineData("", "")]
    public void The_country_comes_from_the_language_setting(string setting, string country) =>
        Assert.Equal(country, Countries.FromLanguageSetting(setting));
}
