using Engine.Drawing;

namespace Engine.Scenes;

/// <summary>
/// An object in the scene: a transform, a name and the components that give it behaviour. New objects belong to the current
/// scene and are destroyed with it, unless they are persistent.
/// </summary>
public sealed class SceneObject : IMortal
{
    /// <summary>Some thirty, oldest first: a scene ends in this order, so that what was there first can still use the rest.</summary>
    private static readonly List<SceneObject> Roots = [];

    private static readonly List<SceneObject> Marked = [];

    private readonly List<Component> components = [];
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
            Roots.Add(this);
    }

    /// <summary>For logs and debugging. It may change at any time and need not be unique.</summary>
    public string Name { get; set; }

    public Transform Transform { get; }

    public SceneObject? Parent => Transform.Parent?.Owner;

    /// <summary>0 to 31. Decides what its colliders may touch, and which cameras see it.</summary>
    public int Layer { get; set; }

    /// <summary>Keeps the object, with everything below it, when the scene changes.</summary>
    public bool Persistent { get; set; }

    public bool Destroyed { get; private set; }

    /// <summary>Switches this object on and off.</summary>
    public bool Active
    {
        get => active;
        set => SetActive(value);
    }

    /// <summary>Whether it and everything above it are active.</summary>
    public bool ActiveInTree { get; private set; }

    public IReadOnlyList<Component> Components => components;

    /// <summary>Set on objects whose renderers, with those below, are sorted among themselves.</summary>
    internal DrawList? DrawList { get; set; }

    /// <summary>Cached because every collider below looks for it in every physics step.</summary>
    internal Collision.Body? Body { get; set; }

    internal List<Component> ContactListeners { get; } = [];

    /// <summary>The bin of the recycler that it belongs to.</summary>
    internal string? Bin { get; init; }

    internal bool IsIdle { get; set; }

    /// <summary>The first active object of that name, in all scenes. Slow: keep the result.</summary>
    public static SceneObject? Find(string name) => Search(root => root.Name == name ? root : null);

    /// <summary>The first working component of that type, in all scenes. Slow: keep the result.</summary>
    public static T? FindFirst<T>() where T : class => Search(root => root.Get<T>());

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    /// <summary>Adds a component by the name of its class, see <see cref="ComponentTypes"/>; null for an unknown name.</summary>
    public Component? Add(string typeName)
    {
        var component = ComponentTypes.Create(typeName);
        return component == null ? null : Add(component);
    }

    /// <summary>The first component of that type. Derived classes and interfaces count, so one call finds heroes, foes and bullets alike.</summary>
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
        Roots.Remove(this);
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
        Roots.Remove(this);
        if (Transform.Parent == null)
            Roots.Add(this);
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

    /// <param name="step">Must do nothing when called twice: if it adds or removes components, all are called again.</param>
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
}
