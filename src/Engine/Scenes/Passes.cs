using System.Reflection;

namespace Engine.Scenes;

internal enum Pass { FixedStep, Frame, LateFrame }

/// <summary>
/// Calls the working components, pass by pass. Each pass has a list of only those types that override its callback:
/// most objects of a battle are driven by others and are in no list.
/// </summary>
internal static class Passes
{
    private static readonly List<Component>[] Lists = [[], [], []];
    private static readonly Dictionary<Type, bool[]> Overrides = [];
    private static readonly List<Component> Working = [];
    private static readonly List<Component> New = [];

    private static readonly Comparer<Component> InOrderOfCalls =
        Comparer<Component>.Create(static (a, b) => (a.PassOrder, a.EnabledAs).CompareTo((b.PassOrder, b.EnabledAs)));

    private static Component[] walked = new Component[256];
    private static long enablings;

    public static long Add(Component component)
    {
        var number = ++enablings;
        if (!component.Started)
            New.Add(component);
        var overrides = OverridesOf(component.GetType());
        for (var pass = 0; pass < Lists.Length; pass++)
        {
            if (overrides[pass])
                Insert(Lists[pass], component);
        }

        if (overrides[Lists.Length])
            Working.Add(component);
        return number;
    }

    public static void Remove(Component component)
    {
        if (!component.Started)
            New.Remove(component);
        var overrides = OverridesOf(component.GetType());
        for (var pass = 0; pass < Lists.Length; pass++)
        {
            if (overrides[pass])
                TakeOut(Lists[pass], component);
        }

        if (overrides[Lists.Length])
            Working.Remove(component);
    }

    /// <summary>Calls <c>OnStarted</c> for the components that were enabled since the last pass.</summary>
    public static void StartNew()
    {
        for (var i = 0; i < New.Count; i++)
        {
            var component = New[i];
            if (component.Started || !component.IsWorking)
                continue;

            component.Started = true;
            component.TellStarted();
            if (i >= New.Count || New[i] != component)
                i = -1; // it enabled or disabled others: look through the list again, the started ones are skipped
        }

        New.Clear();
    }

    public static void Run(Pass pass)
    {
        StartNew();
        var list = Lists[(int)pass];
        var count = list.Count;
        if (walked.Length < count)
            walked = new Component[count * 2];
        list.CopyTo(walked);
        var last = enablings;
        for (var i = 0; i < count; i++)
        {
            var component = walked[i];
            if (!component.IsWorking || component.EnabledAs > last)
                continue; // gone, or gone and back, since the pass began

            switch (pass)
            {
                case Pass.FixedStep: component.TellFixedStep(); break;
                case Pass.Frame: component.TellFrame(); break;
                case Pass.LateFrame: component.TellLateFrame(); break;
            }
        }

        Array.Clear(walked, 0, count);
    }

    /// <summary>Calls all components, for the rare events that concern the whole program.</summary>
    public static void Tell(Action<Component> news)
    {
        foreach (var component in Working.ToArray())
        {
            if (component.IsWorking)
                news(component);
        }
    }

    public static void Reset()
    {
        foreach (var list in Lists)
            list.Clear();
        Working.Clear();
        New.Clear();
        enablings = 0;
    }

    private static void Insert(List<Component> list, Component component)
    {
        var at = list.Count;
        while (at > 0 && list[at - 1].PassOrder > component.PassOrder)
            at--;
        list.Insert(at, component);
    }

    /// <summary>Finds the entry by binary search: bullets and effects end by the dozen.</summary>
    private static void TakeOut(List<Component> list, Component component)
    {
        if (list.BinarySearch(component, InOrderOfCalls) is >= 0 and var at && list[at] == component)
            list.RemoveAt(at);
    }

    /// <summary>Which of the three passes the type overrides, and whether it listens to events of the whole program.</summary>
    private static bool[] OverridesOf(Type type)
    {
        if (Overrides.TryGetValue(type, out var known))
            return known;

        return Overrides[type] =
        [
            Has("OnFixedStep"), Has("OnFrame"), Has("OnLateFrame"),
            Has("OnAppPause") || Has("OnAppFocus") || Has("OnAppQuit"),
        ];

        bool Has(string name)
        {
            var callback = Method(name);
            return callback.GetCustomAttribute<PassesOnToAttribute>() is { } passed
                ? Method(passed.Method).DeclaringType != callback.DeclaringType
                : callback.DeclaringType != typeof(Component);
        }

        MethodInfo Method(string name) => type.GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!;
    }
}
