using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.UI;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Data;

namespace Desktop;

/// <summary>The game in its window, until the player closes it.</summary>
internal static class WindowedGame
{
    /// <param name="readAhead">What the second frame needs. It may use all of the game but the screen.</param>
    /// <returns>The program's exit code.</returns>
    public static int Play(LaunchOptions options, Action readAhead)
    {
        if (options.Date is { } date)
            Time.SetDate(date);

        Subclasses.ReadAhead();
        // The game prepares its first frame while the window opens: neither needs the other.
        var firstFrame = Task.Run(() =>
        {
            GameLoop.Frame(Time.FixedStep);
            UIPackages.GetPicture("ui://StartUI/Logo")?.Texture?.Await(); // or the first frame would not be shown
        });
        var ahead = firstFrame.ContinueWith(
            _ =>
            {
                if (StartController.IsNameDue) // the content is undamaged
                    readAhead();
            },
            TaskScheduler.Default);
        try
        {
            using var window = Open(options.HasConsole ? $"{CommonConfig.AppName} (debug console: F12)" : CommonConfig.AppName);
            firstFrame.Wait();
            window.Decorate(UIPackages.GetPicture("ui://StartUI/AppIcon"), UIPackages.GetPicture("ui://StartUI/Surround"));
            window.Draw();
            CodeAhead.Begin("name");
            Task.Run(PackUpload.Rehearse);
            switch (options.Until)
            {
                case LaunchGoal.FirstFrame:
                    Console.WriteLine("first frame");
                    return 0;
                case LaunchGoal.MainScreen:
                    LaunchRecord.Begin();
                    break;
                case LaunchGoal.PowerSaving:
                    PowerRecord.Begin(window);
                    break;
            }

            Task.WaitAny(ahead); // if it has failed, the frame tries again and tells why
            // The server begins in this frame. The window's clock doesn't run yet, so the opening animation misses nothing.
            GameLoop.Frame(Time.FixedStep);
            window.Run();
            return 0;
        }
        catch (NotSupportedException lack)
        {
            Console.Error.WriteLine(lack.Message);
            if (options.IsPlayed)
                GameWindow.ShowMessage(CommonConfig.AppName, $"遊戲視窗無法開啟。請更新顯示卡的驅動程式後重試。\n\n{lack.Message}");
            return 1;
        }
    }

    /// <summary>Shows a message in place of the game: started from its icon, the game has no terminal.</summary>
    public static void ShowAlone(UIComponent screen)
    {
        try
        {
            UIRoot.Instance.AddChild(screen);
            using var window = Open(CommonConfig.AppName);
            window.Run();
        }
        catch (NotSupportedException)
        {
            // There is no display; the message is on the terminal already.
        }
    }

    private static GameWindow Open(string title) => new(title, "Tallowmere", Path.Join(Folders.PersistentPath, "window.txt"));
}
