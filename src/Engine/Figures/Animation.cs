using System.Numerics;

namespace Engine.Figures;

/// <summary>A loaded animation: keys for bones and slots, and its events.</summary>
internal sealed class Animation
{
    public float Duration { get; set; }

    public List<BoneLine> Bones { get; } = [];

    public List<ColorLine> Colors { get; } = [];

    public List<ShowLine> Shown { get; } = [];

    /// <summary>Drawing order by time: slot numbers from back to front, null for the usual order.</summary>
    public List<(float Time, int[]? Order)> Orders { get; } = [];

    public List<(float Time, AnimationEvent Event)> Events { get; } = [];

    public int FirstEventFrom(float time)
    {
        var at = 0;
        while (at < Events.Count && Events[at].Time < time)
            at++;
        return at;
    }

    /// <summary>Blends the pose at that time over the current one.</summary>
    public void Apply(Bone[] bones, Slot[] slots, float time, float alpha, ref int[]? order)
    {
        foreach (var line in Bones)
        {
            var value = line.Keys.At(time);
            var bone = bones[line.Bone];
            switch (line.Kind)
            {
                case BoneMotion.Move: bone.Move(new Vector2(value.X, value.Y), alpha); break;
                case BoneMotion.Turn: bone.Turn(value.X, alpha); break;
                case BoneMotion.Scale: bone.Stretch(new Vector2(value.X, value.Y), alpha); break;
            }
        }

        foreach (var line in Colors)
        {
            var value = line.Keys.At(time);
            var slot = slots[line.Slot];
            var color = line.AlphaOnly ? slot.Color.WithAlpha(value.X) : new Color(value.X, value.Y, value.Z, value.W);
            slot.Color = alpha >= 1 ? color : Color.Lerp(slot.Color, color, alpha);
        }

        if (alpha <= 0.5f)
            return; // pictures can't be mixed: they change once this animation is the stronger one

        foreach (var line in Shown)
        {
            for (var i = line.Keys.Length - 1; i >= 0; i--)
            {
                if (line.Keys[i].Time > time)
                    continue;

                slots[line.Slot].Shown = line.Keys[i].Attachment;
                break;
            }
        }

        for (var i = Orders.Count - 1; i >= 0; i--)
        {
            if (Orders[i].Time > time)
                continue;

            order = Orders[i].Order;
            break;
        }
    }
}

internal enum BoneMotion { Move, Turn, Scale }

internal sealed record BoneLine(int Bone, BoneMotion Kind, Keys Keys);

internal sealed record ColorLine(int Slot, bool AlphaOnly, Keys Keys);

internal sealed record ShowLine(int Slot, (float Time, Attachment? Attachment)[] Keys);
