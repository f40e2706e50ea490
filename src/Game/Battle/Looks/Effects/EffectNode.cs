namespace Game.Battle;

/// <summary>A node that holds an effect in the field.</summary>
public class EffectNode : CCNode
{
    public static EffectNode take()
    {
        Recycler.Current?.AddBin(nameof(EffectNode), static made => made.Add<EffectNode>());
        var taken = Spawn<EffectNode>(nameof(EffectNode));
        taken.scale = 1;
        taken.rotation = 0;
        taken.visible = true;
        return taken;
    }
}
