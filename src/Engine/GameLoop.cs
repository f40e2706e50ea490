using Engine.Assets;
using Engine.Collision;
using Engine.Drawing;
using Engine.Scenes;
using Engine.Sound;
using Engine.Tweens;
using Engine.UI;
using Engine.Window;

namespace Engine;

/// <summary>
/// Runs one frame of the game; the order of its steps is fixed. The window calls it sixty times a second, captures and tests as fast as
/// they can.
/// </summary>
public static class GameLoop
{
    /// <summary>True once <see cref="Quit"/> was called and every component has been told.</summary>
    public static bool HasQuit { get; private set; }

    /// <summary>Counts the game's starts within this process. A test process has many, and what is cached for one must not serve the next.</summary>
    public static int Run { get; private set; }

    public static void Frame(double realSeconds)
    {
        MainThread.Drain();
        Input.BeginFrame();
        SceneLoader.ReplacePending();
        Time.BeginFrame(AppLife.WithoutAbsence(realSeconds));
        Passes.StartNew();
        while (Time.TakeFixedStep())
        {
            PathAgents.Step();
            Passes.Run(Pass.FixedStep);
            Physics.Step();
        }

        Passes.Run(Pass.Frame);
        UpdateScreens();
        TweenScheduler.Update();
        Routines.Resume();
        Passes.Run(Pass.LateFrame);
        SceneObject.DestroyMarked();
        AudioPlayer.Update();
        BattleCameraRig.MoveCurrent();
        UIRoot.Instance.FinishLayout();
    }

    /// <summary>
    /// Draws the current state. Nothing moves here, so captures skip it between their pictures.
    /// </summary>
    /// <param name="canvas">Scaled to the logical pixels of <see cref="Screen"/>, y down.</param>
    public static void Draw(Canvas canvas)
    {
        if (!Screen.IsResting)
            SceneDrawing.Draw(canvas);
        UIRoot.Instance.Draw(canvas);
    }

    /// <summary>Ends the program: tells every component, then destroys all objects.</summary>
    public static void Quit()
    {
        if (HasQuit)
            return;

        HasQuit = true;
        Passes.Tell(component => component.TellQuit());
        SceneLoader.DestroyEverything();
    }

    /// <summary>Returns to the state of a fresh program. Every test begins with it.</summary>
    public static void Reset()
    {
        UIRoot.Reset();
        AppLife.Reset();
        SceneLoader.Reset();
        TweenScheduler.Reset();
        AudioPlayer.Reset();
        Routines.Reset();
        Passes.Reset();
        SceneDrawing.Reset();
        PathAgents.Reset();
        Physics.Reset();
        MainThread.Reset();
        KeyValueStore.Reset();
        Device.Reset();
        Input.Reset();
        Screen.IsResting = Screen.IsHurried = false;
        Time.Reset();
        Log.Reset();
        HasQuit = false;
        Run++;
    }

    private static void UpdateScreens()
    {
        foreach (ref readonly var happened in Input.Events)
            UIRoot.Instance.Input(happened);
        UIRoot.Instance.Update(Time.UnscaledDelta);
    }
}
