using Engine.Drawing;

namespace Engine.Scenes;

/// <summary>
/// A thing in the scene: a place, a name and the components that make it do something. New objects belong to the scene that
/// is shown and go with it, unless they are persistent.
/// </summary>
public sealed class SceneObject : IMortal
{
    private static readonly List<SceneObject> Roots = [];
    private static readonly List<SceneObject> Marked = [];

    private readonly List<Component> components = [];
    private int indexInRoots = -1;
    private bool active = true;
    private bool marked;
    private bool dying;

    public SceneObject(string name = "", SceneObject? parent = null)
    {
        Name = name;
        Transform = new Transform(this);
        ActiveInTree = true;
        if (parent != null)
            Transform.Parent = parent.Transform;
        if (Transform.Parent == null)
            JoinRoots();
    }

    /// <summary>For people and logs. It changes freely and identifies nothing.</summary>
    public string Name { get; set; }

    public Transform Transform { get; }

    public SceneObject? Parent => Transform.Parent?.Owner;

    /// <summary>0 to 31: what its colliders may touch, and which camera sees it.</summary>
    public int Layer { get; set; }

    /// <summary>Survives the change of scenes, with everything below it.</summary>
    public bool Persistent { get; set; }

    public bool Destroyed { get; private set; }

    /// <summary>The object's own switch.</summary>
    public bool Active
    {
        get => active;
        set => SetActive(value);
    }

    /// <summary>Active, and so is everything above it.</summary>
    public bool ActiveInTree { get; private set; }

    public IReadOnlyList<Component> Components => components;

    /// <summary>Set where the renderers from here on down are sorted among themselves.</summary>
    internal DrawList? DrawList { get; set; }

    /// <summary>Kept here because every collider below looks upwards for it in every physics step.</summary>
    internal Collision.Body? Body { get; set; }

    /// <summary>Those of its components that want to know what it touches.</summary>
    internal List<Component> ContactListeners { get; } = [];

    /// <summary>The recycler's bin from which this object came.</summary>
    internal string? Bin { get; init; }

    internal bool IsIdle { get; set; }

    /// <summary>The first active object of that name, in all scenes. Slow: keep what it finds.</summary>
    public static SceneObject? Find(string name) => Search(root => root.Name == name ? root : null);

    /// <summary>The first working component of that kind, in all scenes. Slow: keep what it finds.</summary>
    public static T? FindFirst<T>() where T : class => Search(root => root.Get<T>());

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    /// <summary>Adds a component by the name of its class, see <see cref="ComponentTypes"/>; none for an unknown name.</summary>
    public Component? Add(string typeName)
    {
        var component = ComponentTypes.Create(typeName);
        return component == null ? null : Add(component);
    }

    /// <summary>Derived classes and interfaces count, so one question finds heroes, foes and bullets alike.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T wanted)
                return wanted;
        }

        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public void Remove(Component component)
    {
        if (component.Owner != this || component.Destroyed)
            return;

        component.Destroy();
        components.Remove(component);
        ContactListeners.Remove(component);
    }

    public void SetActive(bool on)
    {
        if (active == on || IsGone("activated"))
            return;

        active = on;
        RefreshActive();
    }

    /// <summary>Destroys the object at the end of the frame, with everything below it.</summary>
    public void Destroy()
    {
        if (Destroyed || marked)
            return;

        marked = true;
        Marked.Add(this);
    }

    public void DestroyNow()
    {
        if (Destroyed || dying)
            return;

        dying = true;
        RefreshActive();
        Bury();
        Transform.Leave();
        LeaveRoots();
    }

    public override string ToString() => Name;

    internal static void DestroyMarked()
    {
        for (var i = 0; i < Marked.Count; i++) // callbacks may mark more
            Marked[i].DestroyNow();
        Marked.Clear();
    }

    internal static SceneObject[] RootsNow() => Roots.ToArray();

    internal void ParentChanged()
    {
        if (Transform.Parent == null)
            JoinRoots();
        else
            LeaveRoots();
        RefreshActive();
    }

    private static T? Search<T>(Func<SceneObject, T?> test) where T : class
    {
        foreach (var root in RootsNow())
        {
            if (Below(root) is { } found)
                return found;
        }

        return null;

        T? Below(SceneObject at)
        {
            if (!at.ActiveInTree)
                return null;

            if (test(at) is { } found)
                return found;

            for (var i = 0; i < at.Transform.ChildCount; i++)
            {
                if (Below(at.Transform.GetChild(i).Owner) is { } below)
                    return below;
            }

            return null;
        }
    }

    private Component Add(Component component)
    {
        if (IsGone($"given a {component.GetType().Name}"))
        {
            component.ComeTooLate(this);
            return component;
        }

        components.Add(component);
        if (component is Collision.IContactListener or Collision.IContactStayListener)
            ContactListeners.Add(component);
        component.AttachTo(this);
        return component;
    }

    private void RefreshActive()
    {
        var now = active && !dying && (Parent?.ActiveInTree ?? true);
        if (now == ActiveInTree)
            return;

        ActiveInTree = now;
        ForEachComponent(static component => component.RefreshWorking());
        for (var i = Transform.ChildCount - 1; i >= 0; i--)
        {
            if (i < Transform.ChildCount) // a callback may have taken some away
                Transform.GetChild(i).Owner.RefreshActive();
        }
    }

    /// <param name="step">Does nothing the second time: when it adds or removes components, all are gone through again.</param>
    private void ForEachComponent(Action<Component> step)
    {
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            step(component);
            if (i >= components.Count || components[i] != component)
                i = -1;
        }
    }

    private void Bury()
    {
        dying = true;
        ForEachComponent(static component => component.Destroy());
        Destroyed = true;
        while (Transform.ChildCount > 0)
        {
            var child = Transform.GetChild(Transform.ChildCount - 1);
            child.Owner.Bury();
            child.Leave();
        }
    }

    private bool IsGone(string deed)
    {
        if (Destroyed)
            Log.WarnOnce($"gone {deed} {Name}", $"'{Name}' was {deed} after its destruction");
        return Destroyed;
    }

    private void JoinRoots()
    {
        if (indexInRoots >= 0)
            return;

        indexInRoots = Roots.Count;
        Roots.Add(this);
    }

    private void LeaveRoots()
    {
        if (indexInRoots < 0)
            return;

        var last = Roots[^1];
        Roots[indexInRoots] = last;
        last.indexInRoots = indexInRoots;
        Roots.RemoveAt(Roots.Count - 1);
        indexInRoots = -1;
    }
}
