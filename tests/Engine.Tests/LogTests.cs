/*
 * Checks that a warning still reaches the listeners of Log.Written when writing to the error
 * stream throws.
 */
using System.Text;

namespace Engine.Tests;

public sealed class LogTests : EngineTest
{
    [Fact]
    public void A_warning_does_no_harm_when_the_terminal_is_closed_or_its_disk_is_full()
    {
        var terminal = Console.Error;
        var heard = new List<string>();
        void Hear(LogLevel level, string text) => heard.Add(text);
        Log.Written += Hear;
        Console.SetError(new ClosedTerminal());
        try
        {
            Log.Warning("the disk is full");
        }
        finally
        {
            // Console.Error belongs to the whole process, so it is put back even if the warning
            // throws.
            Console.SetError(terminal);
            Log.Written -= Hear;
        }

        Assert.Equal(["the disk is full"], heard);
    }

    private sealed class ClosedTerminal : TextWriter
    {
        public override Encoding Encoding => Encoding.UTF8;

        /// <summary>
        /// TextWriter's other overloads end in this one.
        /// </summary>
        public override void Write(char value) => throw new IOException("No space left on device");
    }
}
