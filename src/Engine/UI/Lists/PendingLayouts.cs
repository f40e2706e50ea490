namespace Engine.UI;

/// <summary>Lists that have to be arranged before the frame is drawn.</summary>
internal static class PendingLayouts
{
    private static readonly List<UIList> Waiting = [];

    public static void Add(UIList list) => Waiting.Add(list);

    public static void Finish()
    {
        // Rows may fill lists of their own, which are added to the queue.
        for (var i = 0; i < Waiting.Count && i < 100_000; i++)
        {
            Waiting[i].FinishOwnLayout();
            Waiting[i].Scroll?.Limit();
        }

        Waiting.Clear();
    }

    public static void Reset() => Waiting.Clear();
}
