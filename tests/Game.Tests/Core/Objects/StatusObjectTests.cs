/*
 * Checks the order in which a status machine calls its leave, enter and change handlers, and where
 * it sends its updates. The constructor hooks every status from 0 to 3 to write into one shared
 * list, and the tests compare that list as a whole. xUnit builds a new instance for each test, so
 * neither the list nor the machine carries over.
 */
namespace Game.Tests.Core;

public class StatusObjectTests
{
    private readonly List<string> heard = [];
    private readonly StatusObject<int> machine = new();

    public StatusObjectTests()
    {
        for (var i = 0; i < 4; i++)
        {
            // The lambdas need a copy for each pass: they capture the variable, and i would read 4
            // in all of them once the loop is over.
            var status = i;
            machine.statusActions[i] = () => heard.Add($"enter {status}");
            machine.leaveActions[i] = next => heard.Add($"leave {status} for {next}");
        }

        machine.statusChangeEvent += status => heard.Add($"now {status}");
    }

    [Fact]
    public void A_change_leaves_enters_and_tells()
    {
        machine.status = 2;
        machine.status = 2;
        // From here on setting the same status does nothing, so the third assignment leaves no
        // trace in the list.
        machine.ignoreSameState = true;
        machine.status = 2;
        // Clearing goes to -1, which has a leave call and a change notice but no enter action.
        machine.clearStatus();
        machine.status = 1;
        Assert.Equal(
            [
                "leave 0 for 2", "enter 2", "now 2",
                "leave 2 for 2", "enter 2", "now 2",
                "leave 2 for -1", "now -1",
                "enter 1", "now 1",
            ],
            heard);
    }

    [Fact]
    public void Entering_one_status_may_lead_on_to_another()
    {
        // The inner change runs to its end before the outer one tells its listeners. The outer
        // notice then reads the current status, hence "now 3" twice and never "now 1".
        machine.statusActions[1] = () => machine.status = 3;
        machine.status = 1;
        Assert.Equal(["leave 0 for 1", "leave 1 for 3", "enter 3", "now 3", "now 3"], heard);
    }

    [Fact]
    public void Frames_and_steps_go_to_the_current_status()
    {
        machine.updateActions[0] = dt => heard.Add($"frame {dt}");
        machine.fixUpdateActions[0] = dt => heard.Add($"step {dt}");
        machine.defaultUpdateAction = dt => heard.Add($"any {dt}");
        Run();
        machine.status = 1;
        // Only what happens from status 1 on is compared. That status has no action of its own, so
        // the frame falls to the default one, while the fixed step has no default and stays
        // silent.
        heard.Clear();
        Run();
        machine.clearStatus();
        machine.clearAction();
        Run();
        Assert.Equal(["any 1", "leave 1 for -1", "now -1"], heard);

        void Run()
        {
            machine.update(1);
            machine.fixUpdate(2);
        }
    }
}
