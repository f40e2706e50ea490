namespace Game.Battle;

/// <summary>Shows the auras at the hero's feet one after the other. He may have ten at a time, of four kinds.</summary>
public sealed class AuraTurns
{
    /// <summary>Seconds for which one kind is shown.</summary>
    private const float Turn = 1.6f;

    private const float FadeTime = 0.3f;

    /// <summary>The first one is shown.</summary>
    private readonly List<(SkeletonAnimation Aura, string Kind, float Alpha)> auras = [];

    private float left = Turn;

    public void Add(SkeletonAnimation aura, string kind)
    {
        aura.setAlpha(0);
        auras.Add((aura, kind, 0));
    }

    public void Remove(SkeletonAnimation aura)
    {
        for (var i = 0; i < auras.Count; i++)
        {
            if (auras[i].Aura != aura)
                continue;

            auras.RemoveAt(i);
            return;
        }
    }

    public void Update(float dt)
    {
        if ((left -= dt) <= 0)
        {
            left = Turn;
            PassOn();
        }

        for (var i = 0; i < auras.Count; i++)
        {
            var (aura, kind, before) = auras[i];
            var alpha = Math.Clamp(before + (i == 0 ? dt : -dt) / FadeTime, 0, 1);
            if (alpha == before)
                continue;

            aura.setAlpha(alpha);
            auras[i] = (aura, kind, alpha);
        }
    }

    /// <summary>Puts the next aura of another kind first, and all before it last.</summary>
    private void PassOn()
    {
        var next = auras.FindIndex(aura => aura.Kind != auras[0].Kind);
        if (next < 0)
            return;

        auras.AddRange(auras.GetRange(0, next));
        auras.RemoveRange(0, next);
    }
}
