/*
 * Runs one of three things chosen by the first argument: publishing, an event command or, by
 * default, a server for several players. Publishing returns before the scratch profile is set up,
 * while the other two load the game tables after it. The server path reads its options, joins the
 * data folder, gives up if that folder is served already, and then waits for a signal. The exit
 * code is 2 for bad options, and 1 if serving cannot start or an error was logged.
 */
using Server;
using Engine;
using Engine.Assets;
using Game.Core;
using Game.Net;

if (args is ["publish", .. var words])
    return PublishCommand.Run(words);

using var scratch = new ThrowAwayFolder();
Folders.Use(scratch.Folder("profile"), packaged: null); // the server only reads content, and has no profile
if (args is ["event", .. var order])
    return await EventCommand.Run(order, GameTables.Load, TimeProvider.System, Console.Out);

// `./serve [--port N] [--data DIR] [--public URL]`: the server alone, for several players.
var port = Settings.Number("serverPort");
string? data = null;
ServerAddress? proxy = null;
for (var i = 0; i < args.Length; i++)
{
    switch (args[i])
    {
        // An option that comes last, without its value, matches no case here and ends in the usage
        // text.
        case "--port" when i + 1 < args.Length:
            // The increment steps over the value, so that the loop does not read it as an option.
            // Port 0 is accepted, and the comparison of ports after joining leaves it out.
            if (int.TryParse(args[++i], out port) && port is >= 0 and < 65536)
                break;
            Console.Error.WriteLine($"'{args[i]}' is no port from 0 to 65535");
            return 2;

        case "--data" when i + 1 < args.Length:
            data = args[++i];
            break;
        case "--public" when i + 1 < args.Length:
            try
            {
                proxy = ServerAddress.Parse(args[++i]);
                break;
            }
            catch (FormatException problem)
            {
                Console.Error.WriteLine(problem.Message);
                return 2;
            }

        default:
            Console.Error.WriteLine("Usage: ./serve [--port N] [--data DIR] [--public https://HOST]");
            return 2;
    }
}

data ??= UsualFolders.OfUser.Server();
SharedServer joined;
try
{
    joined = await SharedServer.Join(data, GameTables.Load(), port, mode: new ServerMode(Public: proxy));
}
catch (Exception trouble) when (SharedServer.IsTroubleWithData(trouble))
{
    Console.Error.WriteLine(SharedServer.Explain(trouble, data));
    return 1;
}

// Taken over before the checks below, so that their early returns dispose it too.
await using var host = joined;
if (!host.IsHost)
{
    Console.Error.WriteLine($"This data is served already, at {host.Address}");
    return 1;
}

if (proxy != null && port != 0 && new Uri(host.Address).Port != port)
{
    Console.Error.WriteLine($"Port {port} is taken. If your own game is running, it is the one: close it, since the proxy would not find the server on another port.");
    return 1;
}

Console.WriteLine($"Serving {host.Address}{(proxy == null ? "" : $" for {proxy}")}; Ctrl+C ends it.");
var end = new TaskCompletionSource();
using var interrupt = System.Runtime.InteropServices.PosixSignalRegistration.Create(System.Runtime.InteropServices.PosixSignal.SIGINT, Stop);
using var terminate = System.Runtime.InteropServices.PosixSignalRegistration.Create(System.Runtime.InteropServices.PosixSignal.SIGTERM, Stop);
await end.Task;
return Log.ErrorCount == 0 ? 0 : 1;

void Stop(System.Runtime.InteropServices.PosixSignalContext signal)
{
    // Keeps the signal from ending the process at once, so that the code after the wait runs and
    // the host is disposed.
    signal.Cancel = true;
    // A second signal finds the task completed already; SetResult would throw then.
    end.TrySetResult();
}
