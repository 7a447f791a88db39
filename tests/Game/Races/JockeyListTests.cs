/*
 * Checks who counts as hired in the list of jockeys before a race, and whom the player can pay.
 * The list is hung into the scene and filled from a jockey table of three rows and the rivals the
 * server returns for race 101; then one jockey is hired.
 */
using System.Globalization;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class JockeyListTests : HorseFixture
{
    [Test]
    public void aJockeyIsHiredInThePlayersPlace()
    {
        LocalMyHorse horse = ItemHelper.instance.getMyHorseAll()[0];
        var jockeys = new JockeyTable();
        // Kit and Bo ride in race 101, Al in 102, so the list holds Kit, Bo and the player, in
        // that order. Bo's price of 99999999 is what disables his button.
        jockeys.loadText("id,name,icon,race,currency,price,speed,gallop,acceleration\n1,Kit,0,101,1,10,20,0,0\n2,Bo,0,101,1,99999999,5,0,0\n3,Al,0,102,1,1,5,0,0".Replace(',', '\t'));
        GameTableHelper.instance.add((int)eTable.JockeyTable, jockeys);
        var list = new UIRaceStartJockeyList { m_listParent = new SceneObject("Rows", new RectTransform()) };
        Host.World.Add(new SceneObject("List", new RectTransform()) { Components = [list], Children = [list.m_listParent] });
        list.initialize(null, 101, horse.uuid, GameServer.getInstance().request<S2C_RaceEnter>(new C2S_RaceEnter { raceId = 101, eMode = eRaceMode.Normal })!.aiHorses);

        Assert.That(list.jockeies.Select(static jockey => jockey.isHire), Is.EqualTo(new[] { false, false, true }), "the player rides at first");
        Assert.That(list.jockeies.Select(static jockey => jockey.Owner.GetComponentInChildren<UIInteractableButton>()!.isInteractable()), Is.EqualTo(new[] { true, false, true }));
        Assert.That(list.jockeies.Select(static jockey => float.Parse(jockey.Owner.Find("Odds")!.GetComponent<Label>()!.Text!, CultureInfo.CurrentCulture)), Is.Ordered.Descending);

        // Hiring Kit has to take the mark off the player.
        list.jockeies[0].onHire();
        Assert.That(list.jockeies.Select(static jockey => jockey.isHire), Is.EqualTo(new[] { true, false, false }));
    }
}
