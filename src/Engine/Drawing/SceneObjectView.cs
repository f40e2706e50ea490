using System.Numerics;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>
/// Shows a scene object, with everything below it, on a screen: a figure in a window, an effect on a button. One unit of the
/// object's world is one unit of the screen. The battle's cameras don't draw such an object, whatever its layer.
/// </summary>
public class SceneObjectView : INativeContent
{
    private static readonly List<SceneObjectView> Views = [];
    private readonly DrawList content = new();
    private SceneObject? target;

    public SceneObjectView(SceneObject? target = null)
    {
        Views.Add(this);
        Target = target;
    }

    internal static int Count => Views.Count;

    public SceneObject? Target
    {
        get => target;
        set
        {
            if (target == value)
                return;

            if (target?.DrawList == content)
                target.DrawList = null;
            target = value;
            target?.DrawList = content;
        }
    }

    public float Alpha { get; set; } = 1;

    public bool IsDisposed { get; private set; }

    /// <summary>Draws at the canvas's origin, y down.</summary>
    public void Draw(Canvas canvas)
    {
        if (!target.IsAlive())
            return;

        canvas.Flush();
        var (view, visible, alpha) = (canvas.View, canvas.Visible, canvas.Alpha);
        var parent = target.Transform.Parent?.ToWorld ?? Matrix3x2.Identity;
        canvas.View = (Matrix3x2.Invert(parent, out var fromWorld) ? fromWorld : default) * Matrix3x2.CreateScale(1, -1);
        canvas.Visible = canvas.Target.LocalClipBounds.ToEngine();
        canvas.Alpha = alpha * Alpha;
        SceneDrawing.Draw(canvas, content, ~0u);
        canvas.Flush();
        (canvas.View, canvas.Visible, canvas.Alpha) = (view, visible, alpha);
    }

    /// <summary>Ends the view and destroys the object. Set <see cref="Target"/> to null first to keep it.</summary>
    public virtual void Dispose()
    {
        if (IsDisposed)
            return;

        IsDisposed = true;
        var shown = target;
        Target = null;
        shown?.Destroy();
        Views.Remove(this);
        GC.SuppressFinalize(this);
    }

    internal static void RepairAll()
    {
        foreach (var view in Views)
            view.content.Repair();
    }

    internal static void Reset() => Views.Clear();
}
