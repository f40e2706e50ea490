namespace Game.Battle;

/// <summary>
/// The direction that the unit faces, in radians: 0 is right, and angles grow upwards. The figure shows the side that is nearest
/// to it.
/// </summary>
public partial class HealthUnit
{
    private const float FullTurn = MathF.PI * 2;

    private int _face;

    /// <summary>Called when the figure shows another side.</summary>
    public Action? changeFaceAction { get; set; }

    public virtual UnitFaceType unitFaceType => UnitFaceType.none;

    public UnitFaceObject? faceObj { get; private set; }

    public float faceRadian { get; private set; }

    public float targetFaceRadian { get; private set; }

    /// <summary>Whether the unit turns in the next physics step.</summary>
    public bool targetFaceUpdate { get; private set; }

    /// <summary>The direction of the middle of the side that is shown.</summary>
    public float animeRadian { get; private set; }

    /// <summary>The angle from <see cref="animeRadian"/> to the unit's real direction.</summary>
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

    public UnitFacePrefix facePrefix { get; set; }

    public override void fixAngle(float radian)
    {
        base.fixAngle(radian);
        updateFaceRadian(radian);
        targetFaceUpdate = false;
    }

    /// <summary>Faces a direction at once.</summary>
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

    /// <summary>
    /// Turns towards a direction for one physics step, the shorter way and with half a turn per second. Call it in each step to
    /// go on turning.
    /// </summary>
    public virtual void setTargetFaceRadian(float radian)
    {
        targetFaceUpdate = true;
        targetFaceRadian = faceRadian + MathF.IEEERemainder(radian - faceRadian, FullTurn);
    }

    public virtual string getAnimeByFace(string name) => facePrefix == UnitFacePrefix.None ? name : $"{(int)facePrefix}_{name}";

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
