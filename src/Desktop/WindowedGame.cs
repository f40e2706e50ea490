using Engine;
using Engine.Assets;
using Engine.UI;
using Engine.Window;
using Game.Core;
using Game.Data;

namespace Desktop;

/// <summary>The game in its window, until the player closes it.</summary>
internal static class WindowedGame
{
    private static string PlaceFile => Path.Join(Folders.PersistentPath, "window.txt");

    /// <returns>The program's exit code.</returns>
    public static int Play(GameSetup game)
    {
        // The window opens beside all else, since neither needs the other. It stays hidden until the game can show something.
        var preparing = Task.Factory.StartNew(
            () => game.Prepare() ?? MakeFirstFrame(game), default, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        try
        {
            using var frame = new WindowFrame("Tallowmere");
            if (preparing.GetAwaiter().GetResult() is not { } exitCode)
                return Play(game.Options, frame);

            if (game.Obstacle != null)
                ShowAlone(game.Obstacle, frame);
            return exitCode;
        }
        catch (NotSupportedException lack)
        {
            // A game that can't run has told why, and a second start needs no window.
            if (preparing.GetAwaiter().GetResult() is { } exitCode)
                return exitCode;

            Log.Tell(lack.Message);
            if (game.Options.IsPlayed)
                GameWindow.ShowMessage(CommonConfig.AppName, $"遊戲視窗無法開啟。請更新顯示卡的驅動程式後重試。\n\n{lack.Message}");
            return 1;
        }
    }

    private static int? MakeFirstFrame(GameSetup game)
    {
        if (game.Options.Date != null)
            Time.SetDate(game.Date);
        GameLoop.Frame(Time.FixedStep);
        UIPackages.GetPicture("ui://StartUI/Logo")?.Texture?.Await(); // or the first picture would lack it
        return null;
    }

    private static int Play(LaunchOptions options, WindowFrame frame)
    {
        frame.Show(options.HasConsole ? $"{CommonConfig.AppName} (debug console: F12)" : CommonConfig.AppName, PlaceFile);
        frame.SetSurround(UIPackages.GetPicture("ui://StartUI/Surround"));
        if (frame.ShowFirstPicture() && options.Until == LaunchGoal.FirstFrame)
            return TellFirstFrame();

        if (UIPackages.GetPicture("ui://StartUI/AppIcon") is { } icon)
            frame.SetIcon(icon);
        using var window = new GameWindow(frame);
        window.Draw(); // the same picture; whatever the graphics card needs once would otherwise delay the opening animation
        switch (options.Until)
        {
            case LaunchGoal.FirstFrame:
                return TellFirstFrame();
            case LaunchGoal.MainScreen:
                LaunchRecord.Begin();
                break;
            case LaunchGoal.PowerSaving:
                PowerRecord.Begin(window);
                break;
        }

        // The server begins in this frame. The window's clock doesn't run yet, so the opening animation misses nothing.
        GameLoop.Frame(Time.FixedStep);
        window.Run();
        return options.IsPlayed || Log.ErrorCount == 0 ? 0 : 1;
    }

    private static int TellFirstFrame()
    {
        Console.WriteLine("first frame");
        return 0;
    }

    /// <summary>Shows a message in place of the game: started from its icon, the game has no terminal.</summary>
    private static void ShowAlone(UIComponent screen, WindowFrame frame)
    {
        UIRoot.Instance.AddChild(screen);
        frame.Show(CommonConfig.AppName, PlaceFile);
        using var window = new GameWindow(frame);
        window.Run();
    }
}
