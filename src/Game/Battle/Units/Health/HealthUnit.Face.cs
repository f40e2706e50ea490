namespace Game.Battle;

/// <summary>
/// Where it looks. The direction counts in radians, 0 to the right and upwards from there; the figure shows its nearest side.
/// </summary>
public partial class HealthUnit
{
    private const float FullTurn = MathF.PI * 2;

    private int _face;

    /// <summary>It looks to another side now.</summary>
    public Action? changeFaceAction { get; set; }

    /// <summary>One of <see cref="UnitFaceType"/>.</summary>
    public virtual int unitFaceType => UnitFaceType.none;

    public UnitFaceObject? faceObj { get; private set; }

    public float faceRadian { get; private set; }

    public float targetFaceRadian { get; private set; }

    /// <summary>Turns in the next step of physics.</summary>
    public bool targetFaceUpdate { get; private set; }

    /// <summary>The middle of the side that it shows.</summary>
    public float animeRadian { get; private set; }

    /// <summary>From there to where it really looks.</summary>
    public float offsetRadian { get; private set; }

    /// <summary>One of <see cref="UnitFace"/>.</summary>
    public int face
    {
        get => _face;
        set
        {
            if (_face == value)
                return;

            _face = value;
            onFaceChanged();
            changeFaceAction?.Invoke();
        }
    }

    /// <summary>One of <see cref="UnitFacePrefix"/>.</summary>
    public int facePrefix { get; set; }

    public override void fixAngle(float radian)
    {
        base.fixAngle(radian);
        updateFaceRadian(radian);
        targetFaceUpdate = false;
    }

    /// <summary>Looks there at once.</summary>
    public void updateFaceRadian(float radian)
    {
        faceRadian = radian;
        if (faceObj == null)
            return;

        var i = 0;
        for (; i < faceObj.faces.Length; i++)
        {
            var offset = MathF.IEEERemainder(radian - faceObj.radians[i], FullTurn);
            if (MathF.Abs(offset) > faceObj.halfFaceRange)
                continue;

            offsetRadian = offset;
            animeRadian = faceObj.radians[i];
            break;
        }

        face = faceObj.faces[0] + i;
    }

    /// <summary>Turns there by the shorter way, half a turn in a second. Who wants more than one step asks again in each.</summary>
    public virtual void setTargetFaceRadian(float radian)
    {
        targetFaceUpdate = true;
        targetFaceRadian = faceRadian + MathF.IEEERemainder(radian - faceRadian, FullTurn);
    }

    public virtual string getAnimeByFace(string name) => facePrefix == UnitFacePrefix.None ? name : $"{facePrefix}_{name}";

    public virtual void startFace()
    {
        _face = UnitFace.Right;
        faceRadian = 0;
        targetFaceUpdate = false;
        faceObj = UnitFaceObject.FaceObjs.GetValueOrDefault(unitFaceType);
    }

    public virtual void stopFace() => changeFaceAction = null;

    public virtual void onFaceChanged()
    {
        if (faceObj?.faceObjs.GetValueOrDefault(face) is not { } shown)
            return;

        updateScaleX(shown.scaleX);
        if (facePrefix == shown.animePrefix)
            return;

        facePrefix = shown.animePrefix;
        onFacePrefixChanged();
    }

    public virtual void onFacePrefixChanged()
    {
        if (skillManager.getSkillByTag(MixDisplay) is UnitHurtMixSkill skill)
            skill.removeAllMixAnimation();
        ReplayAnime();
    }

    private void updateTargetFace(float dt)
    {
        if (!targetFaceUpdate)
            return;

        var difference = targetFaceRadian - faceRadian;
        var step = Math.Min(FC.PI * dt, MathF.Abs(difference));
        updateFaceRadian(MathF.IEEERemainder(faceRadian + (difference > 0 ? step : -step), FullTurn));
        targetFaceUpdate = false;
    }
}
