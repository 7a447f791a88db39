using System.Numerics;
using Engine.Rendering;
using Fernhoof.Items;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>The horse as it goes to a race: coat, tack and jockey are paints and parts of one model.</summary>
public partial class RaceHorseModel : Model
{
    /// <summary>The tip of the nose; a race is won by it.</summary>
    public SceneObject m_goalDummy = null!;

    /// <summary>Who rides it.</summary>
    public RaceJockeyModel m_Jokey = null!;

    public Vector3 m_scale = Vector3.One;

    private RagDoll? m_ragDoll;
    private string? m_cap;
    private int m_idle01MotionPlayCount;

    public Vector3 goalDummyPosition => m_goalDummy.Transform.Position;

    public Vector3 scaleSave => m_scale;

    public void resetScale() => Transform.LocalScale = m_scale;

    public void initRaceHorse() => m_ragDoll?.SetLimp(false);

    /// <summary>Horse and jockey fall, or stand up.</summary>
    public void setRagDoll(bool isOn)
    {
        m_ragDoll?.SetLimp(isOn);
        m_Jokey.setRagDoll(isOn);
    }

    /// <summary>The coat, by the name that the model has for it.</summary>
    public void UpdateTextureHorse(string? look) => wear(look);

    /// <summary>Mane and tail.</summary>
    public void UpdateColorHair(string hexCode)
    {
        setPaint("Mane", hexCode);
        setPaint("Tail", hexCode);
    }

    /// <summary>The jockey's colours and the cap of the horse's number, by the names that the model has for them, and the number on the saddle cloth.</summary>
    public void UpdateTextureJockey(string? look, string? cap, int horseNumber)
    {
        m_cap = cap;
        UpdateMaterialJockey(look);
        // The fourth value of this paint is the number itself.
        int slot = m_renderer?.Model.FindPaint("Number") ?? -1;
        if (slot >= 0)
            m_renderer!.Paint[slot].W = horseNumber;
    }

    /// <summary>The cap alone.</summary>
    public void UpdateTextureJockeyHat(string? cap) => wear(m_cap = cap);

    /// <summary>The jockey's colours alone.</summary>
    public void UpdateMaterialJockey(string? look)
    {
        wear(look);
        // After the silks, which bring a cap of their own.
        wear(m_cap);
    }

    /// <summary>Takes all tack off.</summary>
    public void initEquipItem()
    {
        foreach (eHorseItemPart part in (eHorseItemPart[])
            [eHorseItemPart.Head, eHorseItemPart.Head1, eHorseItemPart.Saddle, eHorseItemPart.Wrap, eHorseItemPart.Wrap1])
        {
            show(part, false);
        }
    }

    /// <summary>Puts a piece of tack on, in place of the other one for the same place. The first colour is the piece's, the second its trim's.</summary>
    public void UpdateMeshRenderer(eHorseItemPart part, IReadOnlyList<string> hexCodes)
    {
        show(part, true);
        switch (part)
        {
            case eHorseItemPart.Head:
                show(eHorseItemPart.Head1, false);
                break;
            case eHorseItemPart.Head1:
                show(eHorseItemPart.Head, false);
                break;
            case eHorseItemPart.Wrap:
                show(eHorseItemPart.Wrap1, false);
                break;
            case eHorseItemPart.Wrap1:
                show(eHorseItemPart.Wrap, false);
                break;
        }

        (string piece, string trim) = part switch
        {
            eHorseItemPart.Head or eHorseItemPart.Head1 => ("Bridle", "BridleTrim"),
            eHorseItemPart.Wrap or eHorseItemPart.Wrap1 => ("Wrap", "WrapTrim"),
            _ => ("Cloth", "Trim"),
        };
        if (hexCodes.Count > 0)
            setPaint(piece, hexCodes[0]);
        if (hexCodes.Count > 1 && hexCodes[1] != "0")
            setPaint(trim, hexCodes[1]);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_ragDoll = GetComponent<RagDoll>();
    }

    protected override void onAnimationEvent(string name)
    {
        // The horses of the opening scene are silent.
        if (WorldScene.instance<RaceScene>() is { } race && race.getCurState() == (int)eRaceCase.CutScene)
            return;

        switch (name)
        {
            case "onIdle01AnimationEvent":
                incIdle01MotionPlayCount();
                break;
            case "onIdle02AnimationEvent":
                RaceSounds.nicker(Transform.Position);
                break;
        }
    }

    private void incIdle01MotionPlayCount()
    {
        if (++m_idle01MotionPlayCount < GameSettings.instance.sound.horseIdle01PlayTimes)
            return;

        m_idle01MotionPlayCount = 0;
        RaceSounds.playAt(eSfxId.Horse_Idle_01, Transform.Position);
    }

    private void show(eHorseItemPart part, bool isVisible) => m_renderer?.ShowPart(partName(part), isVisible);

    private static string partName(eHorseItemPart part) => part switch
    {
        eHorseItemPart.Fur => "hair",
        eHorseItemPart.Head => "head",
        eHorseItemPart.Saddle => "saddle",
        eHorseItemPart.Wrap => "wrap",
        eHorseItemPart.Head1 => "head1",
        eHorseItemPart.Wrap1 => "wrap1",
        _ => "body",
    };
}
