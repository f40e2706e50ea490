using Microsoft.Extensions.Hosting;

namespace Server;

/// <summary>Leaves it to the program what a signal to stop does. The usual lifetime would catch the signal and end only the server.</summary>
internal sealed class NoSignalHandling : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
