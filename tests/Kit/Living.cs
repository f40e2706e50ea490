namespace TestKit;

/// <summary>
/// The number of objects in the program at one moment. Equal counts before and after mean that nothing was left behind.
/// </summary>
internal readonly record struct Living(
    int Objects, int Components, int Tweens, int Timers, int ScreenElements, int Views, int PackageUsers)
{
    /// <summary>
    /// The pictures in memory. They are freed with the last element that could show them, so compare with "at most".
    /// </summary>
    public static int CountPictures()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        return Texture.Count;
    }

    /// <summary>The bytes that an action asks for: the garbage that it leaves. What it does only once should have been done before.</summary>
    public static long BytesAskedBy(Action action)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    public static Living Count()
    {
        var (objects, components) = (0, 0);
        foreach (var root in SceneObject.RootsNow())
            Look(root);
        return new Living(objects, components, TweenScheduler.Count, UITimers.Count, ElementsIn(UIRoot.Instance), SceneObjectView.Count,
            CacheManager.PackageUserCount);

        void Look(SceneObject at)
        {
            objects++;
            components += at.Components.Count;
            for (var i = 0; i < at.Transform.ChildCount; i++)
                Look(at.Transform.GetChild(i).Owner);
        }
    }

    private static int ElementsIn(UIComponent component) =>
        component.Children.Sum(child => 1 + (child is UIComponent inner ? ElementsIn(inner) : 0));
}
