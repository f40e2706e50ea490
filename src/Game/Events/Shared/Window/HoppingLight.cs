namespace Game.Events;

/// <summary>A light that hops from cell to cell, ever slower, and stops on the drawn one.</summary>
public static class HoppingLight
{
    private const float animInterval = 0.02f, animAddInterval = 0.04f, LastPause = 0.12f;

    /// <param name="way">For each cell in turn, the controller that lights it with its second page.</param>
    /// <param name="pauseBefore">Seconds before each step, by its index. By default they grow with each step.</param>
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
