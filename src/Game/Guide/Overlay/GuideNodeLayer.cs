using EducationUI;

namespace GuideUI;

public enum GuideNodeLayerTouchStatus { Normal, Block }

/// <summary>Darkens the screen around the tutorial's target, and blocks all other touches.</summary>
public sealed partial class GuideNodeLayer
{
    private const string Pointing = "pointing";
    private const float SpotlightTime = 1, DragTime = 1.5f, SpotlightMargin = 12;

    private UIObject? target;

    public GuideNodeLayerTouchStatus TouchStatus { get; set; } = GuideNodeLayerTouchStatus.Block;

    /// <summary>Whether the hand points at a control that a touch there reaches.</summary>
    public bool CanReachTarget
    {
        get
        {
            if (target is not { OnRoot: true })
                return false;

            var touched = UIRoot.Instance.ElementAt(target.ToRoot(target.Size / 2));
            while (touched != null && touched != target)
                touched = touched.Parent;
            return touched != null;
        }
    }

    /// <summary>The initial state of every step: the whole screen is covered, without hand and text box.</summary>
    public void SetBackgroundVisible()
    {
        StopPointing();
        Visible = Touchable = true;
        npcDialogNode.ResetView();
        npcDialogNode.Visible = tapHint.Visible = false;
    }

    public void StopPointing()
    {
        Scope.Drop(Pointing);
        target = null;
        Place(touchGuideNode.window, default);
        Place(bgGuideNode.window, default);
        guideGesture.gesturesNode.Rotation = 0;
        guideGesture.HadEffect = guideGesture.HadGestures = gestureEffectNode.Visible = spotRim.Visible = false;
        guideGesture.PlayStopAni();
    }

    /// <param name="type">The direction of the finger. An unknown word leaves it unchanged.</param>
    public void PlayGesturesNode(string type, bool hadGestures, bool hadEffect)
    {
        if (Enum.TryParse<GesturesType>(type, ignoreCase: true, out var direction))
            guideGesture.gesturesType = direction;
        (guideGesture.HadGestures, guideGesture.HadEffect, gestureEffectNode.Visible) = (hadGestures, hadEffect, false);
        RunGuideGestureAnimation();
    }

    public void RunGuideGestureAnimation() => guideGesture.PlayAnimation();

    /// <summary>Points at a control. Hand, hole and spotlight follow their controls while windows open and lists scroll.</summary>
    /// <param name="hadAni">Lets the spotlight close in first; no touch passes until then.</param>
    /// <param name="weakGuide">Lets touches pass everywhere.</param>
    public void PointToTarget(UIObject? targetObj, UIObject areaObj, UIObject bgAreaObj, bool hadAni, bool weakGuide)
    {
        if (targetObj == null)
            return;

        target = targetObj;
        var open = weakGuide ? EducationNode.Instance! : areaObj;
        var left = hadAni ? SpotlightTime : 0;
        Scope.Fresh(Pointing).EveryFrame(Follow);
        Follow(0);

        void Follow(float seconds)
        {
            if (!targetObj.OnRoot || !open.OnRoot || !bgAreaObj.OnRoot)
                return;

            left = Math.Max(0, left - seconds);
            guideGesture.Position = gestureEffectNode.Position = GetTargetXY(targetObj);
            Place(touchGuideNode.window, left > 0 ? default : AreaOf(open));
            Light(AreaOf(bgAreaObj), MathF.Pow(left / SpotlightTime, 3));
        }
    }

    public Vector2 GetTargetXY(UIObject targetObj) =>
        guideGesture.gesturesType == GesturesType.LeftOblique ? Vector2.Zero : AreaOf(targetObj).Center;

    public void ReloadNPCDialogText(GuideTextConfig line, Dictionary<string, string>? replaceDict)
    {
        var box = npcDialogNode.npcTextNode;
        npcDialogNode.Visible = true;
        NPCPosition.SelectedPage = line.Location;
        npcDialogNode.side.SelectedPage = line.Location.StartsWith("right", StringComparison.Ordinal) ? "right" : "left";
        npcDialogNode.mood.SelectedPage = box.type.SelectedPage = line.SelectedPage.Length > 0 ? line.SelectedPage : "normal";
        box.npcLabel.Visible = !line.HasInput;
        box.npcLabel.Text = GuideText.Fill(LocalizedUtils.StringForKey(line.Text), replaceDict);
    }

    public void PlayShowInAnimation(Action onComplete) => npcDialogNode.PlayShowInAni(onComplete);

    public void PlayShowOutAnimation(Action onComplete) => npcDialogNode.PlayShowOutAni(onComplete);

    protected override void OnCreated()
    {
        touchGuideNode.Clicked.Add(() => Tell(GuideNotification.TouchGuideLayerMaskNotification));
        touchGuideNode.TouchBegan.AddCapture(touch =>
        {
            if (TouchStatus != GuideNodeLayerTouchStatus.Block)
                return;

            touch.StopPropagation();
            Tell(GuideNotification.GuideStepInTouchBlockButtonNotification);
        });
    }

    private static void Place(UIObject shape, Rect area) => (shape.Position, shape.Size) = (area.Position, area.Size);

    private Rect AreaOf(UIObject control) => Rect.FromCorners(control.ConvertTo(Vector2.Zero, this), control.ConvertTo(control.Size, this));

    /// <param name="wide">1 is a square as high as the screen, 0 the area with its margin.</param>
    private void Light(Rect area, float wide)
    {
        var margin = new Vector2(SpotlightMargin);
        var corner = Vector2.Lerp(area.Position - margin, new Vector2((Width - Height) / 2, 0), wide);
        var size = Vector2.Lerp(area.Size + 2 * margin, new Vector2(Height), wide);
        var spot = Rect.FromCorners(corner, corner + size);
        Place(bgGuideNode.window, spot);
        Place(spotRim, spot);
        spotRim.Visible = guideGesture.HadGestures;
    }

    private void Tell(string notification) => GuideDataHandler.PostNotification(notification, null, this);
}
