namespace Game.Battle;

/// <summary>A strike ahead of the hero that moves with him.</summary>
public sealed class HaoJinBullet1 : AreaStrikeBullet
{
    protected override string? Anime => instanceData.ani;
    protected override Vector2 BoxOffset => new(0.5f, 0.5f);
    protected override bool Mirrored => true;

    protected override void Follow() => xy = sourceUnit.footCenter;
}

/// <summary>A strike that stays over its target until it hits.</summary>
public sealed class HaoJinBullet2 : AreaStrikeBullet
{
    protected override string? Anime => instanceData.ani;
    protected override Vector2 BoxOffset => new(0, 0.2f);

    protected override void Follow()
    {
        if (!_canTriggerHurt && LiveTarget is { } target)
            node.x = target.xy.X;
    }
}

public sealed class HaoJinBullet3 : AreaStrikeBullet
{
    protected override string? Anime => instanceData.ani;
}
