using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Engine.UI;
using Engine.Window;

namespace Game.UI;

/// <summary>What elements of the screens do over time. It runs on real time: screens move on while the battle stands.</summary>
// TODO: actions of screens - delays, counting numbers, jumps, shakes, eases
public static class UIAction
{
    /// <summary>Sees the field; set while there is one.</summary>
    public static Camera? battleCamera { get; set; }

    /// <param name="setUpdate">Counts real time.</param>
    public static TweenSequence createSequence(UIObject node, bool setUpdate = true) =>
        new() { Target = node, Clock = setUpdate ? Clock.Real : Clock.Game };

    public static void stopActionByTag(UIObject node, string tag, bool complete = false) => TweenScheduler.Stop(node, tag, complete);

    /// <summary>Hides the element, stops what it does and ends it.</summary>
    public static Action removeCallBack(UIObject node) => () =>
    {
        node.Visible = false;
        TweenScheduler.Stop(node);
        node.Dispose();
    };

    public static Action setVisibleCallBack(UIObject node, bool visible = true) => () => node.Visible = visible;

    public static Action showCallBack(UIObject node) => setVisibleCallBack(node, true);

    public static Action hideCallBack(UIObject node) => setVisibleCallBack(node, false);

    /// <summary>A point of a node in the space of an element, as the player sees it.</summary>
    public static Vector2 transformPoint(INode sourceNode, Vector2 pos, UIObject targetObject, Camera? camera = null)
    {
        camera ??= battleCamera;
        if (camera == null)
            return default;

        var seen = camera.WorldToScreen(sourceNode.convertToWorldSpace(pos));
        return targetObject.FromScreen(new Vector2(seen.X, Screen.Height - seen.Y));
    }
}
