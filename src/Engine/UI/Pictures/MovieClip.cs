/*
 * Plays a movie item of a package by moving a frame index with real time and drawing that frame
 * over the clip's whole area. Source loads the frames and their speed, Playing and SetOnRoot
 * register the clip with Motions, and Advance moves the index that Draw reads. Frame is clamped to
 * the frames already loaded, so Source has to be set before it.
 */
using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>An animated picture.</summary>
public sealed class MovieClip : PictureObject, IMotion
{
    private string source = "";
    private Picture?[] frames = [];
    private float framesPerSecond = 12;
    private float time;
    private bool playing = true;
    private int frame;

    public bool Playing
    {
        get => playing;
        set
        {
            if (playing == value || IsDisposed)
                return;

            playing = value;
            // Off the root nothing is registered here; SetOnRoot does it once the clip appears.
            if (value && OnRoot)
                Motions.Add(this);
        }
    }

    public int Frame
    {
        get => frame;
        set
        {
            frame = frames.Length == 0 ? 0 : Math.Clamp(value, 0, frames.Length - 1);
            // The chosen frame is shown for its full time, without the fraction left from the one
            // before.
            time = 0;
        }
    }

    internal string Source
    {
        set
        {
            source = value;
            if (UIPackages.Find(value) is not { Kind: LayoutKind.Movie } found)
            {
                // Frames loaded earlier stay in place, while Draw names the new source if it has
                // no frame to show.
                Log.WarnOnce($"movie {value}", $"there is no moving picture '{value}'");
                return;
            }

            var item = found.Plan.Item;
            frames = Array.ConvertAll(item.Frames, UIPackages.GetPicture);
            framesPerSecond = item.FramesPerSecond;
            // A size that was already set wins over that of the first frame.
            if (Size == Vector2.Zero && frames is [{ } first, ..])
                SetInitialSize(first.Size.X, first.Size.Y);
        }
    }

    bool IMotion.Advance(float realSeconds)
    {
        if (!playing || !OnRoot || frames.Length == 0)
            return false;

        time += realSeconds * framesPerSecond;
        // Whole frames move the index and the fraction is kept: at 12 frames per second, 0.1
        // seconds give 1.2, so one step now and 0.2 for the next call. The remainder wraps the end
        // to the start.
        frame = (frame + (int)time) % frames.Length;
        time -= (int)time;
        return true;
    }

    internal override void SetOnRoot(bool now)
    {
        base.SetOnRoot(now);
        if (now && playing)
            Motions.Add(this);
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Source: Source = value.Text ?? ""; break;
            case LayoutProperty.Frame: Frame = (int)value.X; break;
            case LayoutProperty.Playing: Playing = value.IsTrue; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) => property switch
    {
        LayoutProperty.Frame => new LayoutValue(frame),
        LayoutProperty.Playing => new LayoutValue(playing ? 1 : 0),
        LayoutProperty.Source => new LayoutValue(source),
        _ => base.Get(property),
    };

    internal override UIObject? HitTest(Vector2 point) => HasListeners ? base.HitTest(point) : null;

    internal override void Draw(UICanvas canvas)
    {
        // The index is checked because Source replaces the frames without changing it, and a
        // frame's picture can be null.
        if (frame < frames.Length && frames[frame] is { } picture)
            DrawPicture(canvas, picture, new Rect(0, 0, Width, Height));
        else if (source.Length > 0)
            canvas.DrawMissing(this, source);
    }
}
