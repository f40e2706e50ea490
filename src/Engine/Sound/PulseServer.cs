/*
 * Asks the PulseAudio client library whether its server names a default sink. LacksOutput sets up
 * a main loop and a context, Ask turns that loop by hand on the calling thread, and Note is called
 * back from native code during one of those turns. They share one Output value on the stack of
 * LacksOutput. Only a definite None gives true: a missing library, a failed connection or a
 * timeout gives false.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>PulseAudio, the sound server of most Linux desktops, and whatever takes its place.</summary>
internal static unsafe partial class PulseServer
{
    private const string Library = "libpulse.so.0";
    /// <summary>
    /// States of a context. Those from Failed on are final, so Ask goes on only below it.
    /// </summary>
    private const int Ready = 4, Failed = 5;

    /// <summary>Its place in pa_server_info, counted in pointers: four texts and the 12 bytes of a sample format come before.</summary>
    private const int PlaceOfDefaultSink = 6;

    /// <summary>
    /// One limit for connecting and answering together.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    private enum Output { Unknown, None, Some }

    /// <summary>Whether there is a server without any output, not even a silent one. SDL would crash on it.</summary>
    public static bool LacksOutput()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _))
            return false;

        var loop = pa_mainloop_new();
        var context = pa_context_new(pa_mainloop_get_api(loop), "Tallowmere");
        var output = Output.Unknown;
        if (pa_context_connect(context, null, 0, 0) >= 0)
            Ask(loop, context, &output);
        // Disconnecting comes before the return, as Note writes to a local of this method. The
        // loop goes last because the context works through its api.
        pa_context_disconnect(context);
        pa_context_unref(context);
        pa_mainloop_free(loop);
        return output == Output.None;
    }

    private static void Ask(nint loop, nint context, Output* output)
    {
        nint question = 0;
        var start = Stopwatch.GetTimestamp();
        while (*output == Output.Unknown && pa_context_get_state(context) < Failed && Stopwatch.GetElapsedTime(start) < Patience)
        {
            if (question == 0 && pa_context_get_state(context) == Ready)
                question = pa_context_get_server_info(context, &Note, output);
            // Doesn't block, so that the time limit is checked again; 0 means that nothing was
            // due, and the sleep spares the processor.
            if (pa_mainloop_iterate(loop, 0, 0) == 0)
                Thread.Sleep(1);
        }

        if (question != 0)
            pa_operation_unref(question);
    }

    /// <summary>
    /// With pointers of 8 bytes, 32 for the texts and 12 for the format are padded to 48, which is
    /// place 6. A null server, a failed query, counts as Some.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Note(nint context, nint* server, Output* output) =>
        *output = server != null && server[PlaceOfDefaultSink] == 0 ? Output.None : Output.Some;

    [LibraryImport(Library)]
    private static partial nint pa_mainloop_new();

    [LibraryImport(Library)]
    private static partial nint pa_mainloop_get_api(nint loop);

    [LibraryImport(Library)]
    private static partial int pa_mainloop_iterate(nint loop, int block, nint result);

    [LibraryImport(Library)]
    private static partial void pa_mainloop_free(nint loop);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint pa_context_new(nint api, string name);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int pa_context_connect(nint context, string? server, int flags, nint spawn);

    [LibraryImport(Library)]
    private static partial int pa_context_get_state(nint context);

    [LibraryImport(Library)]
    private static partial nint pa_context_get_server_info(
        nint context, delegate* unmanaged[Cdecl]<nint, nint*, Output*, void> answered, Output* output);

    [LibraryImport(Library)]
    private static partial void pa_context_disconnect(nint context);

    [LibraryImport(Library)]
    private static partial void pa_context_unref(nint context);

    [LibraryImport(Library)]
    private static partial void pa_operation_unref(nint operation);
}
