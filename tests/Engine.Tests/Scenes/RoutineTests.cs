/*
 * Checks when routines resume, stop and fail. A Probe serves as host, and Note puts the frame
 * count before each entry, so the expected lists state the exact frame in which a step ran; 0
 * means before the first frame.
 */
using System.Collections;
using Engine.Scenes;

namespace Engine.Tests.Scenes;

public sealed class RoutineTests : EngineTest
{
    private readonly List<string> log = [];
    private readonly Probe host;

    public RoutineTests() => host = Object("host").Add<Probe>();

    [Fact]
    public void Each_wait_ends_when_it_should()
    {
        var operation = new PendingOperation();
        host.StartRoutine(Steps());
        Assert.Equal(["0 begun"], log); // the first part runs inside the call

        Frames(40);
        operation.Finish();
        Frames(2);

        // Half a second is 30 frames, so the wait begun in frame 1 ends in 31. Inner begins at
        // once in 31, resumes in 32 and hands back in 33. The operation finishes after frame 40
        // and is noticed in 41, where waiting for it again costs no further frame.
        Assert.Equal(["0 begun", "1 next frame", "31 half a second", "32 inner", "33 inner done", "41 operation", "41 end"], log);

        IEnumerator Steps()
        {
            Note("begun");
            yield return null;
            Note("next frame");
            yield return new Wait(0.5f);
            Note("half a second");
            yield return Inner();
            Note("inner done");
            yield return operation;
            Note("operation");
            yield return operation; // over already
            Note("end");
        }

        IEnumerator Inner()
        {
            yield return null;
            Note("inner");
            yield return null;
        }
    }

    [Fact]
    public void Only_real_time_passes_while_paused()
    {
        Time.Scale = 0;
        host.StartRoutine(After(new Wait(0.1f), "game"));
        host.StartRoutine(After(Wait.Real(0.1f), "real"));

        Frames(60);

        // A tenth of a second is six frames of real time; at scale 0 the game-time wait doesn't
        // end.
        Assert.Equal(["6 real"], log);
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("stop all")]
    [InlineData("recycled within a frame")]
    [InlineData("destroyed")]
    public void A_stopped_routine_cleans_up_and_never_goes_on(string how)
    {
        var routine = host.StartRoutine(Steps());
        switch (how)
        {
            case "stop": routine.Stop(); break;
            case "stop all": host.StopRoutines(); break;
            // The tuple assigns from left to right: off, then on again. The routine must end
            // although its host is active when the next frame runs.
            case "recycled within a frame": (host.Owner.Active, host.Owner.Active) = (false, true); break;
            case "destroyed": host.Owner.DestroyNow(); break;
        }

        Frames(3);
        // The entry for frame 0 shows that the finally block ran inside the stopping call, not in
        // a later frame.
        Assert.Equal(["0 cleaned"], log);
        Assert.True(routine.IsDone);

        IEnumerator Steps()
        {
            try
            {
                yield return null;
                Note("went on");
            }
            finally
            {
                Note("cleaned");
            }
        }
    }

    [Fact]
    public void A_fault_ends_only_its_own_routine()
    {
        ExpectedErrors = 1;
        var faulty = host.StartRoutine(Fault());
        host.StartRoutine(After(faulty, "the other"));

        Frames(2);

        // A routine that failed counts as done, so the one waiting for it goes on in the same
        // frame.
        Assert.Equal(["1 the other"], log);

        static IEnumerator Fault()
        {
            yield return null;
            throw new InvalidOperationException("a fault");
        }
    }

    private IEnumerator After(object wait, string what)
    {
        yield return wait;
        Note(what);
    }

    private void Note(string what) => log.Add($"{Time.FrameCount} {what}");
}
