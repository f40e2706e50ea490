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
/// One frame of the game, in the one order that everybody relies on. The window calls it sixty times a second; captures and
/// tests call it as fast as they can.
/// </summary>
public static class GameLoop
{
    /// <summary>True once <see cref="Quit"/> was asked for and every component was told.</summary>
    public static bool HasQuit { get; private set; }

    /// <summary>Which program this is in the process. Tests run many; what is kept for a whole run belongs to one of them.</summary>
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
    /// Shows what the last frame made. Nothing moves here, so captures leave it out where nobody looks.
    /// </summary>
    /// <param name="canvas">Scaled to the logical pixels of <see cref="Screen"/>, y down.</param>
    public static void Draw(Canvas canvas)
    {
        if (!Screen.IsResting)
            SceneDrawing.Draw(canvas);
        UIRoot.Instance.Draw(canvas);
    }

    /// <summary>Ends the program: every component hears of it, then everything is destroyed.</summary>
    public static void Quit()
    {
        if (HasQuit)
            return;

        HasQuit = true;
        Passes.Tell(component => component.TellQuit());
        SceneLoader.DestroyEverything();
    }

    /// <summary>Back to the state of a fresh program. Tests begin with it.</summary>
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
