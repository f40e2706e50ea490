/*
 * Shows where a value lies between a minimum and a maximum by the length or fill of the parts bar
 * and barV, and writes it into the title in the chosen form. Two motions share one Advance call:
 * AnimateTo moves the value itself, while a glide lets only the drawn share catch up with a value
 * that has jumped. Changes of the value or its limits go through Show, which updates bars and
 * title; glide steps and size changes need only ShowBars. OnPartsReady has to measure the parts
 * before they are first stretched.
 */
using System.Globalization;
using Engine.Tweens;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A progress bar. Values are stored as they are set and limited only when they are drawn.</summary>
public class ProgressBar : Captioned, IMotion
{
    /// <summary>Seconds in which the bar fills up when a tap has changed the value.</summary>
    private const float GlideSeconds = 0.25f;

    private UIObject? bar, upright;
    private float barRoom, uprightRoom;
    private float barStart, uprightStart;
    private double min, max = 100, value;
    private TitleForm form;
    private bool reverse;

    private double from, to;
    /// <summary>
    /// Seconds since AnimateTo was called; a negative time means that no animation runs.
    /// </summary>
    private float time = -1, seconds;
    private Func<float, float> ease = Ease.Linear;

    // The drawn share follows a tap's change with a delay. The value itself is right at once.
    private double drawnShare, glideFrom;
    /// <summary>
    /// Starts at its end value, which means that no glide is under way.
    /// </summary>
    private float glideTime = GlideSeconds;

    public double Min
    {
        get => min;
        set
        {
            min = value;
            Show();
        }
    }

    public double Max
    {
        get => max;
        set
        {
            max = value;
            Show();
        }
    }

    /// <summary>Setting it stops a running animation and updates the title.</summary>
    public double Value
    {
        get => value;
        set
        {
            // Cleared before Show, because ShowBars starts a glide only while no animation runs.
            time = -1;
            this.value = value;
            Show();
        }
    }

    /// <summary>The drawn fraction, 0 to 1. 0 if the maximum is not above the minimum.</summary>
    public double Share => max > min ? Math.Clamp((value - min) / (max - min), 0, 1) : 0;

    /// <summary>Moves from the displayed value to another one, on real time.</summary>
    public void AnimateTo(double end, float duration, Func<float, float>? curve = null)
    {
        if (IsDisposed)
            return;

        // Starts at the present value, even in the middle of an earlier animation, so a new call
        // goes on without a jump.
        from = value;
        to = end;
        seconds = duration;
        ease = curve ?? Ease.Linear;
        time = 0;
        Motions.Add(this);
    }

    public override void StopOwnAnimations(bool complete = false)
    {
        base.StopOwnAnimations(complete);
        if (time < 0)
            return;

        // Without complete the value stays where the animation has brought it. A glide is not
        // stopped here.
        time = -1;
        if (complete)
            Finish();
    }

    bool IMotion.Advance(float realSeconds)
    {
        if (IsDisposed)
            return false;

        if (glideTime < GlideSeconds)
        {
            glideTime += realSeconds;
            ShowBars();
        }

        // AdvanceValue has to stand on the left: || skips its right side, so a running glide would
        // otherwise hold up the value's animation.
        return AdvanceValue(realSeconds) || glideTime < GlideSeconds;
    }

    private bool AdvanceValue(float realSeconds)
    {
        if (time < 0)
            return false;

        time += realSeconds;
        // A duration of 0 fails this test on the first step, so the value goes straight to its end
        // and nothing is divided by 0.
        if (time < seconds)
        {
            // Writes the field, because the setter of Value would stop this animation.
            value = from + (to - from) * ease(time / seconds);
            Show();
            return true;
        }

        time = -1;
        Finish();
        return false;
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue setting)
    {
        switch (property)
        {
            case LayoutProperty.MinValue: Min = setting.X; break;
            case LayoutProperty.MaxValue: Max = setting.X; break;
            case LayoutProperty.Value: Value = setting.X; break;
            case LayoutProperty.TitleForm: form = (TitleForm)(int)setting.X; break;
            case LayoutProperty.Reverse: reverse = setting.IsTrue; break;
            default: return base.TrySet(property, setting);
        }

        return true;
    }

    private protected override void OnPartsReady()
    {
        base.OnPartsReady();
        bar = GetChild("bar");
        upright = GetChild("barV");
        // The room is what the full bar leaves free: a bar 180 wide in a width of 200 leaves 20,
        // so at a width of 300 the full bar is 280.
        if (bar != null)
            (barStart, barRoom) = (bar.Left, Width - bar.Width);
        if (upright != null)
            (uprightStart, uprightRoom) = (upright.Top, Height - upright.Height);
        Show();
    }

    private protected override void SizeChanged(float oldWidth, float oldHeight)
    {
        base.SizeChanged(oldWidth, oldHeight);
        ShowBars();
    }

    private void Finish()
    {
        value = to;
        Show();
    }

    private void Show()
    {
        if (IsDisposed || IsBuilding)
            return;

        ShowBars();
        switch (form)
        {
            case TitleForm.Percent:
                // The small addend makes up for rounding: 29 of 100 gives 28.999999999999996 after
                // the multiplication, which would show as 28%.
                Text = string.Create(CultureInfo.InvariantCulture, $"{Math.Floor(Share * 100 + 1e-9)}%");
                break;
            case TitleForm.ValueMax:
                // The value is not limited here: 150 of 100 reads 150/100 while the bar is just
                // full.
                Text = string.Create(CultureInfo.InvariantCulture, $"{Math.Floor(value)}/{Math.Floor(max)}");
                break;
            case TitleForm.Value:
                Text = string.Create(CultureInfo.InvariantCulture, $"{Math.Floor(value)}");
                break;
            case TitleForm.Max:
                Text = string.Create(CultureInfo.InvariantCulture, $"{Math.Floor(max)}");
                break;
        }
    }

    private void ShowBars()
    {
        if (IsBuilding)
            return;

        // A change during a glide does not restart it; the glide keeps its start and its time and
        // heads for the new share.
        if (Entrance.IsWanted && Entrance.IsDrawn && time < 0 && drawnShare != Share && glideTime >= GlideSeconds && IsInView)
        {
            (glideFrom, glideTime) = (drawnShare, 0);
            Motions.Add(this);
        }

        drawnShare = glideTime < GlideSeconds ? glideFrom + (Share - glideFrom) * Ease.OutQuad(glideTime / GlideSeconds) : Share;
        if (bar != null)
            Stretch(bar, across: true, barStart, Width - barRoom);
        if (upright != null)
            Stretch(upright, across: false, uprightStart, Height - uprightRoom);
    }

    private void Stretch(UIObject part, bool across, float start, float whole)
    {
        // A picture with a fill method keeps its size and place, so reverse has no effect on it.
        if (part is PictureObject { FillMethod: not FillMethod.None } picture)
        {
            picture.FillAmount = (float)drawnShare;
            return;
        }

        var length = whole * (float)drawnShare;
        // Reversed, the far end stays fixed: with start 10, whole 280 and a share of 0.25 the
        // length is 70 and the part begins at 220, so it still ends at 290.
        var at = reverse ? start + whole - length : start;
        if (across)
        {
            part.Resize(length, part.AskedSize.Y, keepsEdge: false);
            part.MoveCornerTo(at, part.Top);
        }
        else
        {
            part.Resize(part.AskedSize.X, length, keepsEdge: false);
            part.MoveCornerTo(part.Left, at);
        }
    }
}
