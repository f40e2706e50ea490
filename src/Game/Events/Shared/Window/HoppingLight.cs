namespace Game.Events;

/// <summary>A light that hops from cell to cell, ever slower, and stops on what was drawn.</summary>
public static class HoppingLight
{
    private const float animInterval = 0.02f, animAddInterval = 0.04f, LastPause = 0.12f;

    /// <param name="way">Of each cell the controller that lights it with its second page.</param>
    /// <param name="pauseBefore">How long the light waits before each step; ever longer unless this says otherwise.</param>
    public static void Run(UIObject page, IEnumerable<Controller> way, Action done, Func<int, float>? pauseBefore = null)
    {
        var hops = UIAction.createSequence(page);
        Controller? lit = null;
        foreach (var (step, cell) in way.Index())
            hops.Wait(pauseBefore?.Invoke(step) ?? animInterval + step * animAddInterval).Call(() => Light(cell));
        hops.Wait(LastPause).Call(() =>
        {
            Light(null);
            done();
        });

        void Light(Controller? cell)
        {
            lit?.SelectedIndex = 0;
            cell?.SelectedIndex = 1;
            lit = cell;
        }
    }
}
