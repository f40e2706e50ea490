/*
 * Answers a lone help switch without setting up a game; otherwise the arguments choose windowed or
 * captured play.
 */
using Desktop;
using Engine;

WindowsConsole.Join();
if (args is ["--help"] or ["-h"])
{
    Console.WriteLine(LaunchOptions.Usage);
    return 0;
}

NativeHeap.KeepPicturesApart();
await using var game = new GameSetup(args);
return LaunchOptions.AskForWindow(args) ? WindowedGame.Play(game) : CapturedGame.Play(game);
